// Holds the import rules of src/: imports point down the layers, features form no circle, only device knows native modules.
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import ts from 'typescript';

const layers = ['app', 'features', 'ui', 'core', 'device'];
const nativeModule =
  /^(expo$|expo[-/]|react-native-(webview|notify-kit)|@react-native-(community|async-storage|firebase)\/)/;

const layerOf = (folder) => (layers.includes(folder) ? folder : 'features');
const isFeature = (folder) => layerOf(folder) === 'features';

/** The folder of src that an import leads to; none for a package or a file outside src. */
function targetFolder(file, name) {
  if (name.startsWith('@/')) return name.split('/')[1];
  const folder = name.startsWith('.') ? posix.join(posix.dirname(file), name).split('/')[0] : '..';
  return folder === '..' ? undefined : folder;
}

const imports = readdirSync('src', { recursive: true })
  .map((path) => path.replaceAll('\\', '/'))
  .filter((path) => /\.[jt]sx?$/.test(path))
  .flatMap((file) => {
    // Finds import(), require() and `export from` too.
    const { importedFiles } = ts.preProcessFile(readFileSync(`src/${file}`, 'utf8'), true, true);
    return importedFiles.map(({ fileName }) => ({
      file,
      name: fileName,
      from: file.split('/')[0],
      to: targetFolder(file, fileName),
    }));
  });

const betweenFeatures = imports.filter(({ from, to }) => to && to !== from && isFeature(from) && isFeature(to));

function leadsTo(start, goal, visited = new Set()) {
  if (start === goal) return true;
  visited.add(start);
  return betweenFeatures.some(({ from, to }) => from === start && !visited.has(to) && leadsTo(to, goal, visited));
}

function brokenRule(entry) {
  const { name, from, to } = entry;
  if (nativeModule.test(name) && from !== 'device') return 'only src/device imports native modules';
  if (to && layers.indexOf(layerOf(to)) < layers.indexOf(layerOf(from)))
    return `imports point down: ${layers.join(' -> ')}`;
  if (betweenFeatures.includes(entry) && leadsTo(to, from)) return `${from} and ${to} lie on a circle of features`;
}

for (const entry of imports) {
  const rule = brokenRule(entry);
  if (!rule) continue;
  console.error(`src/${entry.file} imports ${entry.name}: ${rule}`);
  process.exitCode = 1;
}
