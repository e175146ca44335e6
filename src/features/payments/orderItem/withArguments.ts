import {type TypedDocumentNode} from '@apollo/client';
import {type DocumentNode, Kind, visit} from 'graphql';

/** The document with its variables written out: this service reads no others. */
export const withArguments = <Data, Arguments extends object>(
  document: TypedDocumentNode<Data, Arguments>,
  values: Arguments,
): TypedDocumentNode<Data, object> =>
  visit<DocumentNode>(document, {
    VariableDefinition: () => null,
    Variable: ({name}) => ({
      kind: Kind.STRING,
      value: (values as Record<string, string | undefined>)[name.value] ?? '',
    }),
  });
