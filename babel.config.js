const SIZES = ['wp', 'hp', 'sp', 'nz'];

const nameOf = ({ node, parent }) => node.id?.name ?? parent.id?.name ?? '';
const isRendered = (path) => path.isFunction() && /^(use)?[A-Z]\w*[a-z]/.test(nameOf(path));

/** The component's own `const styles = useStyles()`, if it stands above. */
const hasStyles = (component, call) => {
  const styles = component.scope.getOwnBinding('styles')?.path;
  return styles?.node.init?.callee?.name === 'useStyles' && styles.node.start < call.node.start;
};

/**
 * React Compiler keeps the result of `wp(24)`, which depends on the frame unseen. So in components and hooks, each such
 * call is given something that is new whenever the frame's size changes: their styles, or else the dimension itself.
 */
const sizesPlugin = ({ types: t }) => ({
  visitor: {
    Program(program) {
      const components = new Set();
      for (const sizes of program.get('body')) {
        if (!sizes.isImportDeclaration() || !/\/sizes$/.test(sizes.node.source.value)) continue;
        for (const { key, parentPath: call } of SIZES.flatMap(
          (name) => program.scope.getBinding(name)?.referencePaths ?? [],
        )) {
          const component = call.findParent(isRendered);
          if (!component || key !== 'callee') continue;
          if (call.findParent((path) => path.parentPath === component)?.listKey === 'params')
            throw call.buildCodeFrameError('A default that depends on the frame belongs into the body.');
          const isStyled = hasStyles(component, call);
          if (!isStyled) components.add(component);
          call.node.arguments.push(t.identifier(isStyled ? 'styles' : 'dimension'));
          // The compiler keeps no copy of what is sure to be a number, which makes the download smaller.
          if (call.getFunctionParent() === component)
            call.replaceWith(t.binaryExpression('*', call.node, t.numericLiteral(1)));
        }
        if (components.size)
          sizes.pushContainer(
            'specifiers',
            t.importSpecifier(t.identifier('useDimension'), t.identifier('useDimension')),
          );
      }
      for (const component of components) {
        component.ensureBlock();
        const dimension = t.callExpression(t.identifier('useDimension'), []);
        component
          .get('body')
          .unshiftContainer(
            'body',
            t.variableDeclaration('const', [t.variableDeclarator(t.identifier('dimension'), dimension)]),
          );
      }
      program.scope.crawl();
    },
  },
});

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    sizesPlugin,
    // Jest doesn't support dynamic imports.
    ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : []),
  ],
});
