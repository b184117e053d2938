import fs from 'node:fs';
import path from 'node:path';

const extensions = [
  '.ts',
  '.tsx',
  '.web.ts',
  '.web.tsx',
  '.ios.ts',
  '.ios.tsx',
  '.android.ts',
  '.android.tsx',
];

// Only what runs when a file is loaded: types are erased, and `import()` and `require()` run later.
const loads = /^(?:import|export)\s+(?!type\s)(?:[^'";]*?\sfrom\s+)?'([^']+)'/gm;

/** The files that an import may mean: one for phones, and one for the browser where that differs. */
export function filesOf(root, importer, specifier) {
  let base;
  if (specifier.startsWith('#/')) base = path.join(root, 'src', specifier.slice(2));
  else if (specifier.startsWith('.')) base = path.resolve(path.dirname(importer), specifier);
  else return [];
  return extensions.map((extension) => base + extension).filter((file) => fs.existsSync(file));
}

const imports = new Map();

function importsOf(root, file) {
  const { mtimeMs } = fs.statSync(file);
  const known = imports.get(file);
  if (known?.mtimeMs === mtimeMs) return known.files;
  const text = fs.readFileSync(file, 'utf8');
  const files = [...text.matchAll(loads)].flatMap((match) => filesOf(root, file, match[1]));
  imports.set(file, { mtimeMs, files });
  return files;
}

/** The shortest way by imports from one file back to another, or null. */
export function wayBetween(root, from, to) {
  const cameFrom = new Map([[from, null]]);
  const waiting = [from];
  for (const file of waiting) {
    if (file === to) {
      const way = [];
      for (let step = file; step; step = cameFrom.get(step)) way.unshift(step);
      return way;
    }
    for (const next of importsOf(root, file)) {
      if (cameFrom.has(next)) continue;
      cameFrom.set(next, file);
      waiting.push(next);
    }
  }
  return null;
}
