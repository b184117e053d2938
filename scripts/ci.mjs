import { close, step } from './steps.mjs';

// The tests bring what is missing on a new machine, and the build for browsers.
await step('Tests', 'npm', ['test'], { env: { WALKS: 'all' } });
await step('Android bundle', process.execPath, ['scripts/build.mjs', 'android']);
await step('iOS bundle', process.execPath, ['scripts/build.mjs', 'ios']);
await step('Phones', process.execPath, ['scripts/phones.mjs']);
await step('Native projects', process.execPath, ['scripts/nativeProjects.mjs']);
close();
