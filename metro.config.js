const { getDefaultConfig } = require('expo/metro-config');
const typescript = require('tsx/cjs/api');

const { readSettings } = typescript.require('./src/core/settings/readSettings.ts', __filename);

const PREFIX = 'EXPO_PUBLIC_';
const settings = Object.entries(process.env).filter(([name]) => name.startsWith(PREFIX));

// Checked before anything is built: the app itself could only show its user an empty page.
try {
  readSettings(Object.fromEntries(settings.map(([name, value]) => [name.slice(PREFIX.length), value])));
} catch (problem) {
  console.error(problem.message);
  process.exit(1);
}

const config = getDefaultConfig(__dirname);

// The settings are written into the code, so a build with others must not take its code from the cache.
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
