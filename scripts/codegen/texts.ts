import {
  getNamedType,
  isAbstractType,
  isListType,
  isNonNullType,
  isRequiredInputField,
  isScalarType,
  Kind,
  typeFromAST,
  type FieldNode,
  type FragmentDefinitionNode,
  type GraphQLCompositeType,
  type GraphQLEnumType,
  type GraphQLInputObjectType,
  type GraphQLNamedType,
  type GraphQLObjectType,
  type GraphQLType,
  type InlineFragmentNode,
  type NamedTypeNode,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql';
import {areas} from '../../sandbox/areas';
import {schemaOf} from '../../sandbox/graphql';

export const schema = schemaOf(areas);

const scalars: Record<string, string> = {
  Boolean: 'boolean',
  Float: 'number',
  ID: 'string',
  Int: 'number',
  JSON: 'unknown',
  String: 'string',
  StringMap: 'Record<string, string>',
};

/** A type of the schema in TypeScript. `record` is what a document selects of it. */
function typeText(type: GraphQLType, record?: string): string {
  if (isNonNullType(type)) return presentText(type.ofType, record);
  const text = presentText(type, record);
  return text === 'unknown' ? text : `${text} | null`;
}

function presentText(type: GraphQLType, record?: string): string {
  if (isListType(type)) {
    const item = typeText(type.ofType, record);
    return /^\w+$/.test(item) ? `${item}[]` : `Array<${item}>`;
  }
  const named = getNamedType(type);
  return record ?? (isScalarType(named) ? (scalars[named.name] ?? 'unknown') : named.name);
}

function fieldText(parent: GraphQLCompositeType, field: FieldNode): string {
  const {name, alias, directives = [], selectionSet} = field;
  // Only `@include` and `@skip` can stand there.
  const key = `${(alias ?? name).value}${directives.length > 0 ? '?' : ''}`;
  if (name.value === '__typename') return `${key}: string`;
  const {type} = (parent as GraphQLObjectType).getFields()[name.value];
  const record = selectionSet && selectionText(getNamedType(type), selectionSet);
  return `${key}: ${typeText(type, record)}`;
}

/** What is selected of a record: its fragments, its fields, and what only some of its types have. */
function selectionText(type: GraphQLNamedType, {selections}: SelectionSetNode): string {
  const parent = type as GraphQLCompositeType;
  const parts: string[] = [];
  const fields: string[] = [];
  const variants: string[] = [];
  for (const selection of selections) {
    if (selection.kind === Kind.FRAGMENT_SPREAD) parts.push(selection.name.value);
    else if (selection.kind === Kind.FIELD) fields.push(fieldText(parent, selection));
    else variants.push(fragmentText(selection));
  }
  if (fields.length > 0) parts.push(`{${fields.join('; ')}}`);
  if (variants.length > 0) {
    const text = variants.join(' | ');
    const hasOthers =
      isAbstractType(parent) && schema.getPossibleTypes(parent).length > variants.length;
    parts.push(hasOthers ? `Partial<${text}>` : text);
  }
  return parts.length > 1 ? parts.map(part => `(${part})`).join(' & ') : parts[0];
}

export const fragmentText = (fragment: FragmentDefinitionNode | InlineFragmentNode): string =>
  selectionText(schema.getType(fragment.typeCondition!.name.value)!, fragment.selectionSet);

export const replyText = ({operation, selectionSet}: OperationDefinitionNode): string =>
  selectionText(schema.getRootType(operation)!, selectionSet);

export function variablesText({variableDefinitions = []}: OperationDefinitionNode): string {
  const variables = variableDefinitions.map(({variable, type: node, defaultValue}) => {
    const type = typeFromAST(schema, node as NamedTypeNode)!;
    const isRequired = isNonNullType(type) && !defaultValue;
    return `${variable.name.value}${isRequired ? '' : '?'}: ${typeText(type)}`;
  });
  return variables.length > 0 ? `{${variables.join('; ')}}` : 'object';
}

export const enumText = (type: GraphQLEnumType): string =>
  type
    .getValues()
    .map(({name}) => `'${name}'`)
    .join(' | ');

export function inputText(type: GraphQLInputObjectType): string {
  const fields = Object.values(type.getFields()).map(
    field => `${field.name}${isRequiredInputField(field) ? '' : '?'}: ${typeText(field.type)};`,
  );
  return `{\n${fields.join('\n')}\n}`;
}
