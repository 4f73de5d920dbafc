/** Runs every `import()` of the app, as metro.config.js has it. */
const importCode = require('expo/internal/async-require-module');

// Only the page of a browser build names code that several lazily loaded screens share.
const sharedCode = globalThis.document?.querySelector('meta[name=shared-code]')?.content;

async function importAfterShared(...request) {
  // Loads it once; when that has failed, the next call tries again.
  await globalThis.__loadBundleAsync(sharedCode);
  return importCode(...request);
}

module.exports = sharedCode ? Object.assign(importAfterShared, importCode) : importCode;
