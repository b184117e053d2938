import fs from 'node:fs';
import path from 'node:path';

import { getConfig } from 'expo/config';

import { linkedPackages } from '../../scripts/native/linkedPackages.mjs';
import unusedPackages from '../../scripts/native/unusedPackages';

export type System = 'android' | 'ios';

const read = (...parts: string[]) => fs.readFileSync(path.join(...parts), 'utf8');
const root = path.resolve(__dirname, '../..');
const otherFolders = { android: /^(ios|apple|React|Libraries)$/, ios: /^(android|ReactAndroid)$/ };
const noSource = /^(node_modules|example|local-maven-repo|__tests__|prebuilds?)$/;

function sourcesIn(folder: string, system: System): string[] {
  return fs.readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const file = path.join(folder, entry.name);
    if (entry.isDirectory())
      return noSource.test(entry.name) || otherFolders[system].test(entry.name)
        ? []
        : sourcesIn(file, system);
    return /\.(kt|java|swift|mm?|h|cpp)$/.test(entry.name) ? [read(file)] : [];
  });
}

/** React Native's own modules are always there. Their names are generated, so its specifications tell them. */
function ownModules(): Set<string> {
  const folder = path.join(root, 'node_modules/react-native/src/private');
  const names = fs
    .readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /Native\w+\.js$/.test(file))
    .map((file) => /TurboModuleRegistry\.get\w*(?:<\w+>)?\(\s*'(\w+)'/.exec(read(folder, file))?.[1]);
  return new Set(names.filter((name) => name !== undefined));
}

/** Tells whether a native module is part of the app on that system, by the sources of the packages it links. */
export function linkedModules(system: System): (name: string) => boolean {
  const { exp } = getConfig(root, { skipSDKVersionRequirement: true });
  const packages = linkedPackages(root, system, unusedPackages(exp.extra ?? {}, system));
  const sources = packages
    .flatMap((name) => sourcesIn(path.join(root, 'node_modules', name), system))
    .join('\n');
  const own = ownModules();
  // By its name in quotes, as what a macro exports, or by its class.
  const isInSources = (name: string) =>
    new RegExp(`["(]${name}[")]|(class|@implementation) ${name}\\b`).test(sources);
  return (name) => own.has(name) || isInSources(name);
}
