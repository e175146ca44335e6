// eslint-disable-next-line no-restricted-syntax
import {gql as parse} from '@apollo/client';
import {addTypenameToDocument} from '@apollo/client/utilities';
import {type DocumentNode, Kind, visit} from 'graphql';
import {cache} from './client';

/**
 * A GraphQL document. In a query or mutation its named fragments are written out in place: they are
 * our way to say a thing once, and the names of the types that they are of are not the server's.
 */
export function gql(texts: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode {
  const document = parse(texts, ...fragments);
  const {definitions} = document;
  if (definitions.every(({kind}) => kind === Kind.FRAGMENT_DEFINITION)) return document;
  const selections = new Map(
    definitions.flatMap(definition =>
      definition.kind === Kind.FRAGMENT_DEFINITION
        ? [[definition.name.value, definition.selectionSet]]
        : [],
    ),
  );
  const whole = visit(document, {
    FragmentSpread: ({name}) => ({
      kind: Kind.INLINE_FRAGMENT,
      selectionSet: selections.get(name.value),
    }),
    FragmentDefinition: () => null,
    InlineFragment({typeCondition}) {
      // A type that a document names has no others below it; else the cache would look for them.
      if (typeCondition) cache.policies.addPossibleTypes({[typeCondition.name.value]: []});
    },
  });
  // The cache would do so, too, but anew after each change of its policies, and then take a query that
  // is on screen for another one, without data.
  return addTypenameToDocument(whole);
}
