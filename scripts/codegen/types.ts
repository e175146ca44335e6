import {dirname, relative} from 'node:path';
import {plugin} from '@graphql-codegen/typescript-operations';
import {
  concatAST,
  GraphQLError,
  Kind,
  isAbstractType,
  isInputObjectType,
  NoUnusedFragmentsRule,
  parse,
  specifiedRules,
  validate,
  type ASTVisitor,
  type DocumentNode,
  type FragmentDefinitionNode,
  type ValidationContext,
} from 'graphql';
import {format, resolveConfig} from 'prettier';
import {areas} from '../../sandbox/areas';
import {schemaOf} from '../../sandbox/graphql';
import {fragmentsOf, withoutPlaces, type WrittenDocument} from './documents';

const schema = schemaOf(areas);
/** The app writes fragments out in place, where their own type is no longer told. */
const SameTypeRule = (context: ValidationContext): ASTVisitor => ({
  FragmentSpread(spread) {
    const place = context.getParentType()?.name;
    const fragment = context.getFragment(spread.name.value)?.typeCondition.name.value;
    if (place === fragment) return;
    const mended = `... on ${fragment} {...${spread.name.value}}`;
    context.reportError(new GraphQLError(`Among records of several types write ${mended}`));
  },
});

const rules = [...specifiedRules.filter(rule => rule !== NoUnusedFragmentsRule), SameTypeRule];

const config = {
  skipTypename: true,
  arrayInputCoercion: false,
  inlineFragmentTypes: 'combine' as const,
  inputMaybeValue: 'T | null',
  scalars: {JSON: 'unknown', StringMap: 'Record<string, string>'},
  namingConvention: {typeNames: 'change-case-all#pascalCase', transformUnderscore: true},
};

/** A fragment that another file defines. */
interface ForeignFragment {
  file: string;
  definition: FragmentDefinitionNode;
}

const parsed = (document: WrittenDocument) => parse(withoutPlaces(document));

/** What the plugin tells of a query or mutation: what it is sent with, then what comes back. */
const operationTypes =
  /^export type (\w+)(Query|Mutation)Variables = ([^]*?);\n+export type \1\2 = ([^]*?);$/gm;

const inputType = /^export type (\w+) = \{[^]*?^\};?\n/gm;

const isInput = (name: string) => isInputObjectType(schema.getType(name));

/** The types of all documents in one `requests.ts`. What they send is added to `inputs`, by name. */
export async function typesOf(
  own: WrittenDocument[],
  all: WrittenDocument[],
  inputs: Map<string, string>,
): Promise<string> {
  const [{file}] = own;
  const foreign = new Map<string, ForeignFragment>();
  for (const document of own) {
    const fragments = new Set(fragmentsOf(document, all));
    const whole = concatAST([document, ...fragments].map(parsed));
    const [mistake] = validate(schema, whole, rules);
    if (mistake) throw new Error(`${file}, ${document.name}: ${mistake.message}`);
    for (const fragment of fragments) {
      if (fragment.file === file) continue;
      for (const definition of parsed(fragment).definitions as FragmentDefinitionNode[]) {
        foreign.set(definition.name.value, {file: fragment.file, definition});
      }
    }
  }
  const imported = [...foreign.values()];
  const documentOf = ({definition}: ForeignFragment): DocumentNode => ({
    kind: Kind.DOCUMENT,
    definitions: [definition],
  });
  const {content} = await plugin(
    schema,
    [
      ...own.map(document => ({document: parsed(document)})),
      ...imported.map(fragment => ({document: documentOf(fragment), type: 'external' as const})),
    ],
    config,
  );
  const records: string[] = [];
  const types = content
    // A wrapper of the plugin's, which only matters for arguments written in place.
    .replace(/Exact<(\{[^]*?\})>;/g, '$1;')
    .replaceAll('{ [key: string]: never; }', 'object')
    // Screens speak of a `Kpi`, not of a `KpiFragment`.
    .replace(/(?<=\w)Fragment\b/g, '')
    // Other files import these, too.
    .replace(/^type /gm, 'export type ')
    .replace(inputType, (text, name: string) => {
      if (!isInput(name)) return text;
      inputs.set(name, text);
      records.push(name);
      return '';
    })
    .replace(
      operationTypes,
      (_, name: string, _kind, variables: string, reply: string) =>
        `export type ${name}Document = TypedDocumentNode<${reply}, ${variables.replace(/\s+/g, ' ')}>;`,
    );
  const sent = records.filter(name => new RegExp(`\\b${name}\\b`).test(types));
  const documentTypes = [...types.matchAll(/^export type (\w+Document) =/gm)].map(
    ([, name]) => name,
  );
  checkDeclarations(own, documentTypes);
  const imports = [
    documentTypes.length > 0 && "import {type TypedDocumentNode} from '@apollo/client';",
    sent.length > 0 &&
      `import {${sent.map(name => `type ${name}`).join(', ')}} from '@/runtime/graphql/inputs.types';`,
    ...importsOf(imported, {into: file, types}),
  ];
  return formatted(file, [
    '// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.',
    imports.filter(Boolean).join('\n'),
    types,
  ]);
}

/** The records that documents send. */
export const inputTypes = (file: string, inputs: Map<string, string>): Promise<string> =>
  formatted(file, [
    '// Written by `npm run codegen` from the schema in sandbox/.',
    ...[...inputs].sort().map(([, text]) => text),
  ]);

const formatted = async (file: string, code: string[]) =>
  format(code.join('\n\n'), {...(await resolveConfig(file)), filepath: file});

/** The plugin splits a record of several types up: a type for each. */
function typeNamesOf({name, typeCondition}: FragmentDefinitionNode): string[] {
  const type = schema.getType(typeCondition.name.value);
  return isAbstractType(type)
    ? schema.getPossibleTypes(type).map(possible => `${name.value}${possible.name}`)
    : [name.value];
}

/** One import for each file whose fragments `types` names. */
function importsOf(fragments: ForeignFragment[], {into, types}: {into: string; types: string}) {
  const names = new Map<string, string[]>();
  for (const {file, definition} of fragments) {
    const used = typeNamesOf(definition).filter(name => new RegExp(`\\b${name}\\b`).test(types));
    if (used.length === 0) continue;
    names.set(file, [...(names.get(file) ?? []), ...used.map(name => `type ${name}`)]);
  }
  return [...names].map(([file, imported]) => {
    const path = relative(dirname(into), file).replace(/\.ts$/, '.types');
    return `import {${imported.join(', ')}} from '${path.startsWith('.') ? path : `./${path}`}';`;
  });
}

/** A document declared as another one would give wrong types without a word. */
function checkDeclarations(own: WrittenDocument[], documentTypes: string[]) {
  const operations = own.filter(document => !/^\s*fragment/.test(document.text));
  operations.forEach(({file, name, type}, index) => {
    const right = documentTypes[index];
    if (type !== right) throw new Error(`${file}: declare it as \`const ${name}: ${right}\``);
  });
}
