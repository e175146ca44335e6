import {readdirSync} from 'node:fs';
import importX from 'eslint-plugin-import-x';
import {createTypeScriptImportResolver} from 'eslint-import-resolver-typescript';
import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Lowest first. Code may import from its own folder and from the folders above it in this list. */
const layers = ['platform', 'runtime', 'ui', 'shell', 'kits', 'features', 'root'];

/** The same rule inside the runtime, whose links read the table of all screens. */
const runtimeLayers = [
  'util',
  'config',
  'storage',
  'stores',
  'renewal',
  'net',
  'graphql',
  'appStore',
  'remote',
  'files',
  'analytics',
  '../routes',
  'links',
  'push',
  'session',
  'boot',
];

const oneWay = (root, names) =>
  names.slice(0, -1).map((name, index) => ({
    target: `${root}/${name}`,
    from: names.slice(index + 1).map(higher => `${root}/${higher}`),
    message: `${root}/${name} lies below the folder it imports from.`,
  }));

/** Features meet by route names: none imports another. */
const featuresApart = readdirSync('./src/features', {withFileTypes: true})
  .filter(entry => entry.isDirectory())
  .map(({name}) => ({
    target: `./src/features/${name}`,
    from: './src/features',
    except: [`./${name}`],
    message: 'Features meet by route names; what two of them need is a kit.',
  }));

/** The types know them, and so do browsers and Node.js; the engine on phones does not. */
const unknownToHermes = [
  'CallExpression[callee.property.name=/^(toSorted|groupBy|fromAsync)$/]',
  'CallExpression[callee.object.name="Promise"][callee.property.name="try"]',
  'CallExpression[callee.object.name="RegExp"][callee.property.name="escape"]',
  // What an iterator offers beside `next`, as in `map.values().filter(…)` and `text.matchAll(…).map(…)`.
  'MemberExpression[property.name=/^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/]' +
    ' > CallExpression.object:matches([arguments.length=0][callee.property.name=/^(keys|values|entries)$/], [callee.property.name="matchAll"])',
].map(selector => ({
  selector,
  message: 'Phones do not know it: take an array and its older methods.',
}));

/** Money and dates that a screen would write in a way of its own. */
const writtenByHand = [
  ['TemplateElement[value.raw=/₹\\s*$/][tail=false]', 'rupees'],
  ['JSXText[value=/₹\\s*$/] + JSXExpressionContainer', 'rupees'],
  ['CallExpression[callee.property.name="format"] > Literal[value=/MMM/]', 'formatDay'],
].map(([selector, name]) => ({
  selector,
  message: `Take ${name} or one of its kind from '@/ui/format': all screens write alike.`,
}));

export default tseslint.config(
  {ignores: ['node_modules', 'dist', 'android', 'ios', '.expo', 'e2e/output']},
  ...tseslint.configs.recommended,
  reactHooks.configs.flat.recommended,
  {
    plugins: {'import-x': importX},
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({project: './tsconfig.json'})],
      'import-x/parsers': {'@typescript-eslint/parser': ['.ts', '.tsx']},
    },
    rules: {
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', ignoreRestSiblings: true},
      ],
      '@typescript-eslint/consistent-type-imports': ['error', {fixStyle: 'inline-type-imports'}],
      '@typescript-eslint/no-namespace': 'off',
      'import-x/no-duplicates': ['error', {'prefer-inline': true}],
      'import-x/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', ['parent', 'sibling', 'index']],
          pathGroups: [{pattern: '@/**', group: 'internal'}],
          pathGroupsExcludedImportTypes: ['builtin'],
        },
      ],
      'no-console': ['error', {allow: ['warn', 'error']}],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'ExportNamedDeclaration > VariableDeclaration > VariableDeclarator > ObjectPattern',
          message:
            'Export each name by itself: the browser build drops names taken out of a record.',
        },
        {
          selector:
            ':not(ExpressionStatement) > UpdateExpression[prefix=false][argument.type="MemberExpression"]',
          message:
            'Count in a line of its own: React Compiler gives the new number here, not the old.',
        },
        {
          selector:
            'ImportDeclaration[source.value="@apollo/client"] ImportSpecifier[imported.name="gql"]',
          message: "Take gql from '@/runtime/graphql': it writes our fragments out in place.",
        },
        {
          selector:
            'ImportDeclaration[source.value="react-native"] ImportSpecifier[imported.name=/^(Pressable|Touchable)/]',
          message: "Take Touchable from '@/ui/layout': it answers the finger, and keeps its touch.",
        },
        {
          selector:
            'CallExpression[callee.property.name="toBeNull"] CallExpression[callee.property.name=/^queryBy/]',
          message: 'Take not.toBeOnTheScreen(): it tells at once which element is still there.',
        },
        ...writtenByHand,
        ...unknownToHermes,
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      'import-x/no-cycle': [
        'error',
        {ignoreExternal: true, allowUnsafeDynamicCyclicDependency: true},
      ],
      'import-x/no-restricted-paths': [
        'error',
        {
          zones: [
            ...oneWay('./src', layers),
            ...oneWay('./src/runtime', runtimeLayers),
            ...featuresApart,
          ],
        },
      ],
      'no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: ['@/features/*/*'],
              message: "Take a feature's public names from its index.",
            },
          ],
          paths: [
            {
              name: '@react-navigation/native',
              importNames: ['StackActions'],
              message:
                'They take any name for a screen. `useAreaStack` of `shell/navigation` does not.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/requests.ts', '**/*.test.tsx'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          name: '@/runtime/graphql',
          importNames: ['gql'],
          message: 'Documents stand in a requests.ts, where `npm run codegen` finds them.',
        },
      ],
    },
  },
  {
    files: ['src/routes/**'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          patterns: [
            {
              group: ['@/*'],
              allowTypeImports: true,
              message: 'The table of screens takes types alone: code is fetched by its `load`.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['**/*.{js,cjs}'],
    rules: {'@typescript-eslint/no-require-imports': 'off'},
  },
  {
    files: ['scripts/**', 'sandbox/**', 'e2e/**', '*.config.js'],
    rules: {
      'no-console': 'off',
      'no-restricted-syntax': 'off',
      'react-hooks/rules-of-hooks': 'off',
    },
  },
);
