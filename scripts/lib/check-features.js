import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const FEATURES = 'src/features';

/** An import of another feature, also one that only loads later. */
const IMPORT = /(?:from|import\() ?'@\/features\/([^/']+)/g;

/** Biome finds circles of files, and this those of features. It ends the process when there is one. */
export function checkFeatures() {
  let imports = readdirSync(FEATURES).flatMap(findImports);
  // Whoever imports no other feature, or is imported by none, is in no circle. Without them there may
  // be more such features.
  for (let before = Infinity; imports.length < before; ) {
    before = imports.length;
    const importing = new Set(imports.map(({ from }) => from));
    const imported = new Set(imports.map(({ to }) => to));
    imports = imports.filter(({ from, to }) => imported.has(from) && importing.has(to));
  }
  if (imports.length === 0) return;
  console.error('Features import each other in a circle: see docs/architecture.md');
  for (const { from, to, file } of imports) console.error(`  ${from} -> ${to} in ${file}`);
  process.exit(1);
}

/** @param {string} from */
function findImports(from) {
  const files = readdirSync(join(FEATURES, from), { encoding: 'utf8', recursive: true });
  return files
    .filter((name) => /(?<!\.test)\.tsx?$/.test(name))
    .flatMap((name) => {
      const file = join(FEATURES, from, name);
      const imports = readFileSync(file, 'utf8').matchAll(IMPORT);
      return [...imports].map(([, to]) => ({ from, to, file })).filter(({ to }) => to !== from);
    });
}
