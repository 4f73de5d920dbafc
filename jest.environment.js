const { testEnvironment } = require('jest-expo/jest-preset');

// A worker that has nothing left to do ends at once. To free a memory full of modules first takes longer than jest waits.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require(testEnvironment);
