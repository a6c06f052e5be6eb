// What `import()` becomes in a finished browser application; metro.config.js puts it in place.
import {loadSharedCode} from './index.web';

const importModule: (
  ...wanted: unknown[]
) => unknown = require('expo/internal/async-require-module');

module.exports = async (...wanted: unknown[]) => {
  await loadSharedCode();
  return importModule(...wanted);
};
