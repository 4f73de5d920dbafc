// Holds the import rules of src/: imports point down the layers, features form no circle, only device knows native modules,
// and a heavy library comes with the one module that needs it.
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import ts from 'typescript';

const layers = ['app', 'features', 'ui', 'core', 'device'];
const nativeModule =
  /^(expo$|expo[-/]|react-native-(webview|notify-kit|blob-util)|@react-native-(community|async-storage|firebase)\/)/;

/** Each is imported by one module of ui or device, and that one with `import()`: nobody else shall wait for it. */
const heavyLibraries = ['expo-video', 'htmlparser2'];
const isHeavy = (name) => heavyLibraries.some((library) => name === library || name.startsWith(`${library}/`));

const layerOf = (folder) => (layers.includes(folder) ? folder : 'features');
const isFeature = (folder) => layerOf(folder) === 'features';
const isTest = (file) => file.includes('.test.');

/** The module of src that an import leads to; none for a package or a file outside src. */
function targetModule(file, name) {
  if (name.startsWith('@/')) return name.slice(2);
  const path = name.startsWith('.') ? posix.join(posix.dirname(file), name) : '..';
  return path.startsWith('..') ? undefined : path;
}

/** The name that a file is imported by; its twin for the browser has the same. */
const moduleOf = (file) => file.replace(/(\.web)?\.[jt]sx?$/, '');

const imports = readdirSync('src', { recursive: true })
  .map((path) => path.replaceAll('\\', '/'))
  // What tests are made with stands on everything.
  .filter((path) => /\.[jt]sx?$/.test(path) && !path.startsWith('testing/'))
  .flatMap((file) => {
    // Finds import(), require() and `export from` too.
    const text = readFileSync(`src/${file}`, 'utf8');
    return ts.preProcessFile(text, true, true).importedFiles.map(({ fileName, pos }) => ({
      file,
      name: fileName,
      from: file.split('/')[0],
      to: targetModule(file, fileName)?.split('/')[0],
      target: targetModule(file, fileName),
      lazy: /\bimport\(\s*$/.test(text.slice(0, pos)),
      typeOnly: /\b(import|export) type [^;'"]*$/.test(text.slice(0, pos)),
    }));
  });

const betweenFeatures = imports.filter(({ from, to }) => to && to !== from && isFeature(from) && isFeature(to));

function leadsTo(start, goal, visited = new Set()) {
  if (start === goal) return true;
  visited.add(start);
  return betweenFeatures.some(({ from, to }) => from === start && !visited.has(to) && leadsTo(to, goal, visited));
}

const heavyImports = imports.filter(({ file, name, typeOnly }) => isHeavy(name) && !typeOnly && !isTest(file));

function brokenHeavyRule(entry) {
  const { file, name, target, lazy, typeOnly } = entry;
  if (
    !lazy &&
    !typeOnly &&
    !isTest(file) &&
    heavyImports.some((heavy) => !heavy.lazy && moduleOf(heavy.file) === target)
  )
    return 'it brings a heavy library along, so load it with import()';
  if (!heavyImports.includes(entry)) return;
  if (!/^(ui|device)\//.test(file)) return 'a heavy library is for one module of ui or device';
  const other = heavyImports.find((heavy) => heavy.name === name && moduleOf(heavy.file) !== moduleOf(file));
  if (other) return `src/${other.file} has this heavy library already: share that module`;
}

function brokenRule(entry) {
  const { file, name, from, to } = entry;
  if (to === 'testing') return isTest(file) ? undefined : 'only tests use src/testing';
  if (nativeModule.test(name) && from !== 'device') return 'only src/device imports native modules';
  if (to && layers.indexOf(layerOf(to)) < layers.indexOf(layerOf(from)))
    return `imports point down: ${layers.join(' -> ')}`;
  if (betweenFeatures.includes(entry) && leadsTo(to, from)) return `${from} and ${to} lie on a circle of features`;
  return brokenHeavyRule(entry);
}

for (const entry of imports) {
  const rule = brokenRule(entry);
  if (!rule) continue;
  console.error(`src/${entry.file} imports ${entry.name}: ${rule}`);
  process.exitCode = 1;
}
