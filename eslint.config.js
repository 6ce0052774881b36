import { dirname, relative, resolve, sep } from 'node:path';
import js from '@eslint/js';
import angular from 'angular-eslint';
import { defineConfig, globalIgnores } from 'eslint/config';
import tseslint from 'typescript-eslint';
import { iconNames } from './src/models/icon-names.ts';

const source = resolve(import.meta.dirname, 'src');

/** Imports point one way. Editions are data, which stand on the models alone. */
const layers = ['models', 'environments', 'core', 'components', 'pages', 'app'];

/** What is wrong with an import, by the paths below src/ of the importing and the imported file. */
function faultOf([layer, area], [toLayer, toArea], isRelative) {
  if (!layers.includes(layer) || !layers.includes(toLayer)) return undefined;
  if (layers.indexOf(toLayer) > layers.indexOf(layer)) return `src/${layer}/ comes before src/${toLayer}/.`;
  if (layer === 'pages' && toLayer === 'pages' && area !== toArea)
    return 'An area never imports another: open its page by name, or move what both need down.';
  // Node reads the editions' types, and it knows no aliases.
  if (isRelative && layer !== toLayer && layer !== 'environments') return `Import it from @${toLayer}/.`;
  return undefined;
}

const layering = {
  create(context) {
    const check = (node) => {
      const path = node.source?.value;
      if (typeof path !== 'string' || !/^[.@]/.test(path)) return;
      const isRelative = path.startsWith('.');
      const target = isRelative ? resolve(dirname(context.filename), path) : resolve(source, path.slice(1));
      const [from, to] = [context.filename, target].map((file) => relative(source, file).split(sep));
      const message = faultOf(from, to, isRelative);
      if (message) context.report({ node, message });
    };
    return { 'ImportDeclaration, ImportExpression, ExportNamedDeclaration, ExportAllDeclaration': check };
  },
};

/** An icon that doesn't exist shows as a solid square. The compiler knows the names, but not the classes. */
const icons = {
  create: (context) => ({
    TextAttribute({ name, value, sourceSpan }) {
      if (name !== 'class') return;
      const loc = context.sourceCode.parserServices.convertNodeSourceSpanToLoc(sourceSpan);
      for (const [, icon] of value.matchAll(/\bicon icon-([\w-]+)/g))
        if (!(icon in iconNames)) context.report({ loc, message: `There is no icon ${icon}.` });
    },
  }),
};

export default defineConfig(
  globalIgnores(['dist/', 'generated/', '.angular/', 'test-results/', 'android/', 'ios/']),
  js.configs.recommended,
  {
    files: ['**/*.ts'],
    extends: [tseslint.configs.recommendedTypeChecked],
    languageOptions: {
      parserOptions: {
        project: ['tsconfig.worker.json', 'tsconfig.spec.json', 'tsconfig.node.json'],
        tsconfigRootDir: import.meta.dirname,
      },
    },
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_' }],
      // Validators are static methods that are made to be handed on.
      '@typescript-eslint/unbound-method': 'off',
      // Listeners may be async, and so may what has to return a promise without waiting for one.
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      '@typescript-eslint/require-await': 'off',
    },
  },
  {
    files: ['src/**/*.ts'],
    extends: [angular.configs.tsRecommended],
    processor: angular.processInlineTemplates,
    plugins: { app: { rules: { layering } } },
    rules: {
      'app/layering': 'error',
      '@angular-eslint/no-output-on-prefix': 'off',
    },
  },
  {
    files: ['src/**/*.html'],
    extends: [angular.configs.templateRecommended, angular.configs.templateAccessibility],
    plugins: { app: { rules: { icons } } },
    rules: { 'app/icons': 'error' },
  },
  // It reads native project files through parsers that have no types.
  { files: ['tools/native/*.test.ts'], extends: [tseslint.configs.disableTypeChecked] },
  { files: ['tools/*.mjs'], languageOptions: { globals: { console: 'readonly', process: 'readonly' } } },
);
