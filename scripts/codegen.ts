import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {readDocuments} from './codegen/documents';
import {typesOf} from './codegen/types';

const isCheck = process.argv.includes('--check');

/**
 * Writes the types of the GraphQL documents in each `requests.ts` into a `requests.types.ts` beside
 * it. With `--check` it only names those that are out of date.
 */
async function codegen() {
  const documents = readDocuments('src');
  const changed: string[] = [];
  for (const file of new Set(documents.map(({file}) => file))) {
    const own = documents.filter(document => document.file === file);
    const types = await typesOf(own, documents);
    const target = file.replace(/\.ts$/, '.types.ts');
    if (existsSync(target) && readFileSync(target, 'utf8') === types) continue;
    changed.push(target);
    if (!isCheck) writeFileSync(target, types);
  }
  if (changed.length) {
    console.log(isCheck ? 'Out of date; run npm run codegen:' : 'Written:', changed.join('\n  '));
  }
  process.exit(isCheck && changed.length ? 1 : 0);
}

codegen().catch(({message}: Error) => {
  console.error(message);
  process.exit(1);
});
