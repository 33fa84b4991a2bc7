module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    './scripts/sizesPlugin',
    // Jest doesn't support dynamic imports.
    ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : []),
  ],
});
