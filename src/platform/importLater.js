const load = require('expo/internal/async-require-module');

/**
 * `import()` calls this: see `metro.config.js`. The bundler expects the script that several screens share to be loaded
 * from the start, so it gives no address for what is in there. Ours is loaded later (`screenScripts.web.ts`), so its
 * address is added.
 */
function importLater(id, scripts, name) {
  const shared = globalThis.document?.querySelector('#shared-script')?.href;
  return load(id, shared ? { [id]: shared, ...scripts } : scripts, name);
}

module.exports = Object.assign(importLater, load);
