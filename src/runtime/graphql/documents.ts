import {type TypedDocumentNode} from '@apollo/client';

/** What comes back for a document. */
export type ReplyOf<Document> =
  Document extends TypedDocumentNode<infer Reply, never> ? Reply : never;

/** What a document is sent with. */
export type VariablesOf<Document> =
  Document extends TypedDocumentNode<unknown, infer Variables> ? Variables : never;
