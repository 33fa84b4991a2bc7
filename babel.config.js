module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    // Jest doesn't support dynamic imports.
    ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : []),
  ],
});
