import {dirname, relative} from 'node:path';
import {
  concatAST,
  getNamedType,
  GraphQLError,
  isEnumType,
  isInputObjectType,
  Kind,
  NoUnusedFragmentsRule,
  parse,
  specifiedRules,
  validate,
  type ASTVisitor,
  type FragmentDefinitionNode,
  type GraphQLInputObjectType,
  type OperationDefinitionNode,
  type ValidationContext,
} from 'graphql';
import {format, resolveConfig} from 'prettier';
import {fragmentsOf, withoutPlaces, type WrittenDocument} from './documents';
import {enumText, fragmentText, inputText, replyText, schema, variablesText} from './texts';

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

const parsed = (document: WrittenDocument) => parse(withoutPlaces(document));

const definitionsOf = (document: WrittenDocument) =>
  parsed(document).definitions as (FragmentDefinitionNode | OperationDefinitionNode)[];

/** The types of all documents in one `requests.ts`. The records that they send are added to `inputs`. */
export async function typesOf(
  own: WrittenDocument[],
  all: WrittenDocument[],
  inputs: Set<GraphQLInputObjectType>,
): Promise<string> {
  const [{file}] = own;
  const files = new Map<string, string>();
  for (const document of own) {
    const fragments = [...new Set(fragmentsOf(document, all))];
    const [mistake] = validate(schema, concatAST([document, ...fragments].map(parsed)), rules);
    if (mistake) throw new Error(`${file}, ${document.name}: ${mistake.message}`);
    for (const fragment of fragments) {
      for (const {name} of definitionsOf(fragment)) files.set(name!.value, fragment.file);
    }
  }
  const types = own.flatMap(document =>
    definitionsOf(document).map(definition =>
      definition.kind === Kind.FRAGMENT_DEFINITION
        ? `export type ${definition.name.value} = ${fragmentText(definition)};`
        : `export type ${documentType(document, definition)} =
            TypedDocumentNode<${replyText(definition)}, ${variablesText(definition)}>;`,
    ),
  );
  const names = [...new Set(types.join().match(/\w+/g))].sort();
  const named = names.map(name => schema.getType(name));
  for (const type of named.filter(isInputObjectType)) addInput(type, inputs);
  return formatted(file, [
    '// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.',
    importsOf(names, {file, files}),
    ...named.filter(isEnumType).map(type => `export type ${type.name} = ${enumText(type)};`),
    ...types,
  ]);
}

/** The records that documents send. */
export const inputTypes = (file: string, inputs: Set<GraphQLInputObjectType>): Promise<string> =>
  formatted(file, [
    '// Written by `npm run codegen` from the schema in sandbox/.',
    ...[...inputs].map(type => `export type ${type.name} = ${inputText(type)};`).sort(),
  ]);

/** A record that is sent, and those in it. */
function addInput(type: GraphQLInputObjectType, inputs: Set<GraphQLInputObjectType>) {
  if (inputs.has(type)) return;
  inputs.add(type);
  for (const field of Object.values(type.getFields())) {
    const inner = getNamedType(field.type);
    if (isInputObjectType(inner)) addInput(inner, inputs);
  }
}

/** A document declared as another one would give wrong types without a word. */
function documentType({file, name, type}: WrittenDocument, {name: own}: OperationDefinitionNode) {
  const words = own!.value
    .replace(/([a-z\d])([A-Z])|([A-Z])(?=[A-Z][a-z])/g, '$1$3_$2')
    .split('_')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
  const right = `${words.join('')}Document`;
  if (type !== right) throw new Error(`${file}: declare it as \`const ${name}: ${right}\``);
  return right;
}

/** What `file` takes in of `names`; `files` says which fragments stand elsewhere. */
function importsOf(names: string[], {file, files}: {file: string; files: Map<string, string>}) {
  const imports = new Map<string, string[]>([
    ['@apollo/client', names.filter(name => name === 'TypedDocumentNode')],
    [
      '@/runtime/graphql/inputs.types',
      names.filter(name => isInputObjectType(schema.getType(name))),
    ],
  ]);
  for (const other of new Set(files.values())) {
    if (other === file) continue;
    const near = relative(dirname(file), other);
    const path = near.startsWith('../..') ? `@/${relative('src', other)}` : near;
    imports.set(
      path.replace(/^(?![.@])/, './').replace(/\.ts$/, '.types'),
      names.filter(name => files.get(name) === other),
    );
  }
  return [...imports]
    .filter(([, taken]) => taken.length > 0)
    .map(([from, taken]) => `import {${taken.map(name => `type ${name}`).join()}} from '${from}';`)
    .join('\n');
}

const formatted = async (file: string, code: string[]) =>
  format(code.join('\n\n'), {...(await resolveConfig(file)), filepath: file});
