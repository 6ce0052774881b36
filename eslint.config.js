import js from '@eslint/js';
import angular from 'angular-eslint';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';

/** Imports point one way: pages → components → core → models. Types may look the other way. */
const layer = (folder, ...above) => ({
  files: [`src/${folder}/**/*.ts`],
  rules: {
    '@typescript-eslint/no-restricted-imports': [
      'error',
      {
        patterns: above.map((name) => ({
          group: [`**/${name}/**`, `**/${name}`],
          message: `src/${folder}/ comes before src/${name}/.`,
          allowTypeImports: true,
        })),
      },
    ],
  },
});

/** Areas open each other's pages by name and share code through the layers below. */
const area = (name) =>
  ['*', '*/*'].map((files, depth) => ({
    files: [`src/pages/${name}/${files}.ts`],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            { group: ['**/app/**'], message: 'Pages do not know the frame around them.' },
            {
              regex: `^${'\\.\\./'.repeat(depth + 1)}(?!\\.\\./)(?!${name}/)`,
              message: 'An area never imports another: open its page by name, or move what both need down.',
            },
          ],
        },
      ],
    },
  }));

const areas = ['location', 'user', 'transaction', 'account', 'employer', 'partner', 'shell'];

export default defineConfig(
  globalIgnores(['dist/', 'generated/', '.angular/', 'test-results/', 'android/', 'ios/']),
  js.configs.recommended,
  {
    files: ['**/*.ts'],
    extends: [tseslint.configs.recommended],
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true }],
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    rules: {
      '@angular-eslint/component-selector': 'off',
      '@angular-eslint/component-class-suffix': 'off',
      '@angular-eslint/no-output-on-prefix': 'off',
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
  },
  { files: ['tools/*.mjs'], languageOptions: { globals: { console: 'readonly', process: 'readonly' } } },
  layer('models', 'core', 'components', 'pages', 'app'),
  layer('core', 'components', 'pages', 'app'),
  layer('components', 'pages', 'app'),
  areas.flatMap(area),
);
