const expo = require('eslint-config-expo/flat');
const { defineConfig } = require('eslint/config');
const table = require('./scripts/importTable');

module.exports = defineConfig([
  { ignores: ['build/', '.expo/', 'test-results/', 'static/', 'android/', 'ios/'] },
  ...expo,
  {
    plugins: { house: table },
    rules: {
      'house/import-table': 'error',
      'house/import-cycles': 'error',
      // The compiler knows better.
      'import/no-unresolved': 'off',
      'import/named': 'off',
      'import/export': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-duplicates': ['warn', { 'prefer-inline': true }],
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // The compiler knows every name, and vars declare what a page holds.
      'no-undef': 'off',
      'no-var': 'off',
    },
  },
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: ['**/*.test.*', '**/testing/**'],
    languageOptions: { parserOptions: { project: 'tsconfig.json' } },
    // Before a promise, `void` says that it settles its failure itself: a rejection that nobody takes fails the tests.
    rules: { '@typescript-eslint/no-floating-promises': 'error' },
  },
  {
    files: ['src/**'],
    ignores: ['**/zoneOffset.ts', '**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: "CallExpression[callee.property.name='tz']",
          message: "Hermes can't read the dates that this rests on: use zoneOffset.ts",
        },
      ],
    },
  },
  // Playwright reads a fixture's needs off an empty pattern.
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
  { files: ['scripts/**', 'bench/**', '*.js'], rules: { 'no-console': 'off' } },
]);
