import path from 'node:path';
import { filesOf, wayBetween } from './importGraph.mjs';

/** From the top of the house to its ground. */
const floors = [
  ['app'],
  // What looks at the whole herd.
  ['schedule', 'tasks', 'reports', 'pedigree', 'cages'],
  // The animals.
  ['breeders', 'litters', 'kits'],
  // What is kept about them.
  ['breeding', 'health', 'finance', 'settings', 'auth'],
  ['ui'],
  ['state'],
  ['offline'],
  ['api'],
  ['core'],
  ['platform'],
  ['images'],
];

/** The folders of a floor may use each other, except for the records: these know nothing of one another. */
const apart = floors.findIndex((names) => names.includes('health'));

const root = path.resolve(import.meta.dirname, '../..');

function placeOf(file) {
  const [top, folder] = path.relative(root, file).split(path.sep);
  if (top !== 'src') return { top };
  return { top, folder, floor: floors.findIndex((names) => names.includes(folder)) };
}

/** Why the importer may not use the file, or null. */
function objection(importer, file, isTypeOnly) {
  const from = placeOf(importer);
  const to = placeOf(file);
  if (from.top === 'src') {
    if (to.top !== 'src') return `src/ must not import from ${to.top}/.`;
    if (from.floor < 0) return `src/${from.folder} has no floor: add it to scripts/lint/floors.mjs.`;
    if (to.floor < from.floor)
      return `Imports go down the floors: ${from.folder}/ must not use ${to.folder}/.`;
    if (from.floor === apart && to.floor === apart && from.folder !== to.folder)
      return `Records stand apart: ${from.folder}/ must not use ${to.folder}/. What both need belongs on a lower floor.`;
  }
  if (['server', 'e2e', 'scripts'].includes(from.top) && to.top === 'src' && !isTypeOnly) {
    return `${from.top}/ stands apart from the app: it may only import types from src/.`;
  }
  return null;
}

/** Holds the floors of the house, and finds circles of imports. */
export const floorsRule = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const importer = context.filename;
    function check(node, source, isTypeOnly, isLate) {
      if (typeof source?.value !== 'string') return;
      for (const file of filesOf(root, importer, source.value)) {
        const message = objection(importer, file, isTypeOnly);
        if (message) return context.report({ node, message });
        if (isTypeOnly || isLate) continue;
        const way = wayBetween(root, file, importer);
        if (!way) continue;
        const names = [importer, ...way].map((step) => path.relative(root, step));
        return context.report({ node, message: `Imports in a circle: ${names.join(' > ')}` });
      }
    }
    const checkStatic = (kind) => (node) => check(node, node.source, node[kind] === 'type', false);
    return {
      ImportDeclaration: checkStatic('importKind'),
      ExportNamedDeclaration: checkStatic('exportKind'),
      ExportAllDeclaration: checkStatic('exportKind'),
      ImportExpression: (node) => check(node, node.source, false, true),
      'CallExpression[callee.name="require"]': (node) => check(node, node.arguments[0], false, true),
    };
  },
};
