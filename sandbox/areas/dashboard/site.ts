import {readdirSync, readFileSync} from 'node:fs';
import {extname, join} from 'node:path';
import {Refusal} from '../../api';
import {File, type Area, type Call} from '../../area';
import {pdf} from '../../pdf';
import {picture} from '../../pictures';

const folder = join(__dirname, 'site');
const files = readdirSync(folder);
const types: Record<string, string> = {
  '.html': 'text/html',
  '.css': 'text/css',
  '.js': 'text/javascript',
};

function siteFile({params}: Call): File {
  const name = params.rest || 'index.html';
  if (!files.includes(name)) throw new Refusal(404, {message: `The dashboard has no ${name}`});
  return new File(types[extname(name)], readFileSync(join(folder, name)));
}

/** Documents and pictures are made up from the name they are asked by. */
function staticFile({params}: Call): File {
  const name = params.rest;
  const title = name.replace(/^.*\/|\.\w+$/g, '').replaceAll('-', ' ');
  if (name.endsWith('.pdf')) return new File('application/pdf', pdf([title]));
  if (name.endsWith('.html'))
    return new File('text/html', `<title>${title}</title><h1>${title}</h1>`);
  return picture(name);
}

export const site: Area = {
  publicRoutes: {
    'GET /dashboard/static/*': staticFile,
    'GET /dashboard/*': siteFile,
  },
};
