import {readdirSync, readFileSync} from 'node:fs';
import {extname, join} from 'node:path';
import {Refusal} from '../../api';
import {File, type Area, type Call} from '../../area';
import {pdf} from '../../pdf';
import {picture} from '../../pictures';
import {catalogue} from '../../shop/catalogue';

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

/** What buyers see of a product. */
function productPage({query, origin}: Call): File {
  const product = Object.values(catalogue)
    .flat()
    .find(({osn}) => osn === query.pid);
  if (!product) throw new Refusal(404, {message: `Nobody sells ${query.pid}`});
  const {title, price, picture} = product;
  return new File(
    'text/html',
    `<!doctype html><meta charset="utf-8"><title>${title}</title>
    <img src="${origin}/static/images/${picture}.png" width="200" alt=""><h1>${title}</h1><p>₹${price}</p>`,
  );
}

export const site: Area = {
  publicRoutes: {
    'GET /dashboard/static/*': staticFile,
    'GET /dashboard/shop/dl/product/p/itme': productPage,
    'GET /dashboard/*': siteFile,
  },
};
