const path = require('node:path');

const [app] = require('../jest.config').projects;

/** The walks on the component trees of both systems; `scripts/walks.mjs` says which. */
module.exports = {
  rootDir: path.resolve(__dirname, '..'),
  projects: ['android', 'ios'].map((system) => ({
    ...app,
    displayName: system,
    preset: `jest-expo/${system}`,
    rootDir: path.resolve(__dirname, '..'),
    roots: ['<rootDir>/e2e'],
    testMatch: ['**/*.walk.ts'],
    setupFiles: [...app.setupFiles, '<rootDir>/e2e/harness/phone/mocks.ts'],
  })),
};
