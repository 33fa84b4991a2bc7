module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // The tests' runtime can't load parts of the app late.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
