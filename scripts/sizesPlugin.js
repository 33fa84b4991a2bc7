const SIZES = ['wp', 'hp', 'sp', 'nz'];

const nameOf = ({ node, parent }) => node.id?.name ?? parent.id?.name ?? '';
const isRendered = (path) => path.isFunction() && /^(use)?[A-Z]\w*[a-z]/.test(nameOf(path));

/**
 * React Compiler keeps the result of `wp(24)`, which depends on the frame unseen. So each component and hook takes the
 * functions of `@/ui/sizes` that it calls from `useSizes()`: they are new whenever the frame's size changes.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    Program(program) {
      const used = new Map();
      for (const sizes of program.get('body')) {
        if (!sizes.isImportDeclaration() || !/\/sizes$/.test(sizes.node.source.value)) continue;
        for (const name of SIZES)
          for (const use of program.scope.getBinding(name)?.referencePaths ?? []) {
            const component = use.findParent(isRendered);
            if (!component) continue;
            if (use.findParent((path) => path.parentPath === component).listKey === 'params')
              throw use.buildCodeFrameError('A default that depends on the frame belongs into the body.');
            used.set(component, (used.get(component) ?? new Set()).add(name));
            // The compiler keeps no copy of what is sure to be a number, which makes the download smaller.
            if (use.getFunctionParent() === component && use.parentPath.isCallExpression())
              use.parentPath.replaceWith(t.binaryExpression('*', use.parent, t.numericLiteral(1)));
          }
        if (used.size)
          sizes.pushContainer(
            'specifiers',
            t.importSpecifier(...['useSizes', 'useSizes'].map((name) => t.identifier(name))),
          );
      }
      for (const [component, names] of used) {
        const taken = [...names].map((name) =>
          t.objectProperty(t.identifier(name), t.identifier(name), false, true),
        );
        component.ensureBlock();
        component
          .get('body')
          .unshiftContainer(
            'body',
            t.variableDeclaration('const', [
              t.variableDeclarator(t.objectPattern(taken), t.callExpression(t.identifier('useSizes'), [])),
            ]),
          );
      }
      if (used.size) program.scope.crawl();
    },
  },
});
