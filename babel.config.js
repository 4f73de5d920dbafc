module.exports = (api) => {
  api.cache.using(() => process.env.NODE_ENV);
  return {
    presets: ['babel-preset-expo'],
    // Picks the UI kit's parts one by one, so that the first load carries only those in use.
    plugins: ['react-native-paper/babel'],
  };
};
