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
  type GraphQLEnumType,
  type GraphQLInputObjectType,
  type OperationDefinitionNode,
  type ValidationContext,
} from 'graphql';
import {format, resolveConfig} from 'prettier';
import {fragmentsOf, withoutPlaces, type WrittenDocument} from './documents';
import {enumText, fragmentText, inputText, replyText, schema, variablesText} from './texts';

/** What `gql` or the types have no way for. It writes fragments out in place, without their own type. */
const HouseRule = (context: ValidationContext): ASTVisitor => {
  const report = (text: string) => context.reportError(new GraphQLError(text));
  return {
    OperationDefinition({name, operation}) {
      if (!name) report(`Give it a name: \`${operation} getKpis {\``);
    },
    FragmentSpread({name: {value}, directives}) {
      if (directives?.length)
        report(`Put @${directives[0].name.value} on fields, not on ...${value}`);
      const place = context.getParentType()?.name;
      const fragment = context.getFragment(value)?.typeCondition.name.value;
      if (place === fragment) return;
      report(`Among records of several types write ... on ${fragment} {...${value}}`);
    },
    InlineFragment({typeCondition, directives}) {
      if (typeCondition && !directives?.length) return;
      report('After ... name a type alone; @include and @skip stand on fields');
    },
  };
};

const rules = [...specifiedRules.filter(rule => rule !== NoUnusedFragmentsRule), HouseRule];

function parsed(document: WrittenDocument) {
  try {
    return parse(withoutPlaces(document));
  } catch (error) {
    throw new Error(`${document.file}, ${document.name}: ${(error as Error).message}`);
  }
}

const definitionsOf = (document: WrittenDocument) =>
  parsed(document).definitions as (FragmentDefinitionNode | OperationDefinitionNode)[];

/** Records that documents send, and the enums in them. */
export type Inputs = Set<GraphQLInputObjectType | GraphQLEnumType>;

/** The types of all documents in one `requests.ts`. The records that they send are added to `inputs`. */
export async function typesOf(
  own: WrittenDocument[],
  all: WrittenDocument[],
  inputs: Inputs,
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
export const inputTypes = (file: string, inputs: Inputs): Promise<string> =>
  formatted(file, [
    '// Written by `npm run codegen` from the schema in sandbox/.',
    ...[...inputs]
      .map(
        type =>
          `export type ${type.name} = ${isEnumType(type) ? enumText(type) : inputText(type)};`,
      )
      .sort(),
  ]);

/** A record that is sent, and those in it. */
function addInput(type: GraphQLInputObjectType, inputs: Inputs) {
  if (inputs.has(type)) return;
  inputs.add(type);
  for (const field of Object.values(type.getFields())) {
    const inner = getNamedType(field.type);
    if (isInputObjectType(inner)) addInput(inner, inputs);
    else if (isEnumType(inner)) inputs.add(inner);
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
