const load = require('expo/internal/async-require-module');

/**
 * What `import()` becomes: see `metro.config.js`. A script that several screens share counts as loaded from the start, so
 * no import knows its address. Ours comes later (`screenScripts.web.ts`): what has no script of its own is in there.
 */
function importLater(id, scripts, name) {
  const shared = globalThis.document?.querySelector('#shared-script')?.href;
  return load(id, shared ? { [id]: shared, ...scripts } : scripts, name);
}

module.exports = Object.assign(importLater, load);
