import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {readDocuments} from './codegen/documents';
import {inputTypes, typesOf, type Inputs} from './codegen/types';

const isCheck = process.argv.includes('--check');

const INPUTS = 'src/runtime/graphql/inputs.types.ts';

/**
 * Writes the types of the GraphQL documents in each `requests.ts` into a `requests.types.ts` beside
 * it, and those of the records that they send into one file for all. With `--check` it only names
 * those that are out of date.
 */
async function codegen() {
  const documents = readDocuments('src');
  const changed: string[] = [];
  const write = (target: string, types: string) => {
    if (existsSync(target) && readFileSync(target, 'utf8') === types) return;
    changed.push(target);
    if (!isCheck) writeFileSync(target, types);
  };
  const inputs: Inputs = new Set();
  for (const file of new Set(documents.map(({file}) => file))) {
    const own = documents.filter(document => document.file === file);
    write(file.replace(/\.ts$/, '.types.ts'), await typesOf(own, documents, inputs));
  }
  write(INPUTS, await inputTypes(INPUTS, inputs));
  if (changed.length) {
    console.log(isCheck ? 'Out of date; run npm run codegen:' : 'Written:', changed.join('\n  '));
  }
  process.exit(isCheck && changed.length ? 1 : 0);
}

codegen().catch(({message}: Error) => {
  console.error(message);
  process.exit(1);
});
