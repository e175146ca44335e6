import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

/** A GraphQL document as a `requests.ts` writes it: ``const GET_REWARD: GetRewardDocument = gql`...` `` */
export interface WrittenDocument {
  file: string;
  name: string;
  /** As it is declared; fragments need none. */
  type?: string;
  text: string;
}

const written = /const (\w+)(?:: (\w+))? =\s+gql`([^`]*)`/g;

/** All documents of the app. */
export const readDocuments = (folder: string): WrittenDocument[] =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(path => /(^|\/)requests\.ts$/.test(path))
    .sort()
    .flatMap(path => {
      const file = join(folder, path);
      const matches = readFileSync(file, 'utf8').matchAll(written);
      return [...matches].map(([, name, type, text]) => ({file, name, type, text}));
    });

const place = /\$\{(\w+)\}/g;

export const withoutPlaces = ({text}: WrittenDocument): string => text.replace(place, '');

/** The fragments that a document takes in by `${NAME}`, and those that they take in. */
export const fragmentsOf = (
  document: WrittenDocument,
  all: readonly WrittenDocument[],
): WrittenDocument[] =>
  [...document.text.matchAll(place)].flatMap(([, name]) => {
    const named = all.filter(other => other.name === name);
    const fragment = named.find(({file}) => file === document.file) ?? named[0];
    if (!fragment) throw new Error(`${document.file}: ${name} stands in no requests.ts`);
    return [fragment, ...fragmentsOf(fragment, all)];
  });
