/*
 * Lint settings for the whole project, built on Expo's preset and three rules of our own. ESLint
 * merges the entries that match a file from top to bottom, and a later entry wins, so the list
 * goes from general rules to those for folders and ends with exceptions. The preset's react-hooks
 * rules are switched off by name, except rules-of-hooks and exhaustive-deps, which are set to
 * errors.
 */
import { defineConfig, globalIgnores } from 'eslint/config';
import expo from 'eslint-config-expo/flat.js';
import { floorsRule } from './scripts/lint/floors.mjs';
import { rawPiecesRule } from './scripts/lint/rawPieces.mjs';
import { textDatesRule } from './scripts/lint/textDates.mjs';

// The other rules of this plugin run React's compiler over each file. It is off in this app, and took half of the time.
const compilerRules = expo
  .flatMap(({ rules = {} }) => Object.keys(rules))
  .filter((name) => /^react-hooks\/(?!rules-of-hooks|exhaustive-deps)/.test(name))
  .map((name) => [name, 'off']);

/**
 * Used in two ways: these files are left out of the checks that need type information, and further
 * down they get looser rules. A new kind of test file has to be added here to get both.
 */
const tests = ['**/*.test.{ts,tsx}', 'e2e/**'];
/**
 * Matches import paths that begin with ../ and leaves ./ alone, so neighbours in a folder can
 * still be imported directly.
 */
const wayUp = { regex: '^\\.\\./', message: 'Write the path from src, as #/…' };

/**
 * When two entries set the same rule with options, the later options replace the earlier ones and
 * aren't joined. That is why the entry for src/app repeats wayUp beside its pattern for screens:
 * without it, ../ would be allowed there. In that folder '#/litters/LitterScreen' is refused,
 * while a screen under '#/app/' or '#/schedule/dashboard/' passes. The order matters for
 * src/platform, too: its entry lifts the ban on globals such as fetch only because it stands after
 * the entry that sets it.
 */
export default defineConfig([
  globalIgnores(['dist/', 'android/', 'ios/', '.expo/', 'coverage/']),
  expo,
  {
    linterOptions: { reportUnusedDisableDirectives: 'error' },
    plugins: {
      house: { rules: { floors: floorsRule, 'raw-pieces': rawPiecesRule, 'text-dates': textDatesRule } },
    },
    rules: {
      ...Object.fromEntries(compilerRules),
      'house/floors': 'error',
      eqeqeq: ['error', 'smart'],
      'no-implicit-coercion': ['error', { boolean: false }],
      'no-param-reassign': 'error',
      'object-shorthand': 'error',
      'prefer-const': 'error',
      'import/no-duplicates': 'error',
      'import/no-extraneous-dependencies': 'error',
      // The compiler answers these, faster.
      'no-undef': 'off',
      'import/namespace': 'off',
      'import/named': 'off',
      'import/no-unresolved': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/export': 'off',
      // They are about class components.
      'react/no-direct-mutation-state': 'off',
      'react/no-this-in-sfc': 'off',
      'react/require-render-return': 'off',
      'react/display-name': 'off',
      'react/no-unescaped-entities': 'off',
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/ban-ts-comment': 'error',
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
      '@typescript-eslint/no-dynamic-delete': 'error',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      // The compiler finds them, too.
      '@typescript-eslint/no-unused-vars': 'off',
      // A type may share the name of its table of values.
      '@typescript-eslint/no-redeclare': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': ['error', { patterns: [wayUp] }],
    },
  },
  {
    files: ['src/app/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            wayUp,
            {
              // Every start draws the dashboard.
              regex: '^#/(?!app/|schedule/dashboard/).*Screen$',
              message: 'Load it by lazyScreen: each start would run it.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: tests,
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: {
      'house/raw-pieces': 'error',
      'house/text-dates': 'error',
      '@typescript-eslint/await-thenable': 'error',
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      'max-lines': ['error', { max: 400, skipBlankLines: true, skipComments: true }],
      'no-restricted-globals': [
        'error',
        { name: 'fetch', message: 'Use #/core/requests/endpoints, or platformFetch of #/platform/http.' },
        { name: 'alert', message: 'Use #/core/alerts.' },
        { name: 'localStorage', message: 'Use #/core/storage/deviceStorage.' },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'MemberExpression[object.name="Intl"][property.name!=/^(Collator|DateTimeFormat|NumberFormat)$/]',
          message: 'Phones lack this part of Intl.',
        },
        {
          selector: 'MemberExpression[property.name=/^(toSorted|toReversed|toSpliced|with)$/]',
          message: 'Phones lack this method: change a copy, as in [...list].sort().',
        },
      ],
    },
  },
  { files: ['src/platform/**'], rules: { 'no-restricted-globals': 'off' } },
  {
    files: tests,
    rules: {
      '@typescript-eslint/no-non-null-assertion': 'off',
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  {
    files: ['scripts/**', 'server/**', 'e2e/**', '*.{js,mjs,ts}'],
    rules: { 'expo/no-env-var-destructuring': 'off', 'expo/no-dynamic-env-var': 'off' },
  },
]);
