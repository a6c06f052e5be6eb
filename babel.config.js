module.exports = api => {
  api.cache.using(() => process.env.NODE_ENV);
  return {
    presets: ['expo/internal/babel-preset'],
    // Jest runs no native `import()`.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
