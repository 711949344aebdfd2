module.exports = (api) => {
  const testing = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest runs CommonJS, where a lazily loaded screen has to become a plain require.
    plugins: testing ? ['dynamic-import-node'] : [],
  };
};
