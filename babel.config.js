module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // The app's bundler loads code on demand by itself.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
