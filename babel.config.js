module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest doesn't support dynamic imports.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
