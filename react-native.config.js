const { getConfig } = require('expo/config');
const unusedPackages = require('./scripts/native/unusedPackages');

// Read the way the native builds read app.config.ts, so that both see the same settings.
require('@expo/env').load(__dirname, { silent: true });
const { extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;

const dependencies = {};
for (const platform of ['android', 'ios']) {
  for (const name of unusedPackages(extra, platform)) {
    dependencies[name] ??= { platforms: {} };
    dependencies[name].platforms[platform] = null;
  }
}

module.exports = { dependencies };
