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
const { resolver, serializer, transformer } = config;

// The settings are written into the code, so a build with others must not take its code from the cache.
config.cacheVersion = JSON.stringify(settings.sort());

resolver.assetExts.push('woff2');

// In a browser, the toolkit's animations would bring its long lists into the first load.
resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && /^\.\/components\/Animated(Flat|Section)List$/.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Every `import()` runs through it.
transformer.asyncRequireModulePath = './src/device/importCode';

const serialize = serializer.customSerializer;

/**
 * In a browser build, the code that several lazily loaded screens share is a file of its own, which the page would load
 * at start. Here the page only names it, and `importCode` loads it before the first of those screens.
 * The page also asks for the fonts that nearly every screen needs: `fonts.web.ts` loads the same.
 */
serializer.customSerializer = async (entry, preModules, graph, options) => {
  const output = await serialize(entry, preModules, graph, options);
  const shared = output.artifacts?.find(({ type, filename }) => type === 'js' && filename.includes('__common'));
  if (!shared) return output;

  shared.metadata.isAsync = true;
  const { baseUrl = '' } = graph.transformOptions.customTransformOptions;
  const fonts = output.assets.filter(({ name, type }) => type === 'woff2' && !/Italic|Hindi/.test(name));
  const tags = [
    `<meta name="shared-code" content="${baseUrl}/${shared.filename}">`,
    ...fonts.map(
      ({ httpServerLocation, name }) =>
        `<link rel="preload" as="font" crossorigin fetchpriority="low" href="${httpServerLocation}/${name}.woff2">`,
    ),
  ];
  // What has this type goes into the page's head as it is.
  output.artifacts.push({ type: 'css-external', filename: '', metadata: {}, source: tags.join('') });
  return output;
};

module.exports = config;
