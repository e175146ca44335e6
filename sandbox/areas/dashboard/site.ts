import {readdirSync, readFileSync} from 'node:fs';
import {extname, join} from 'node:path';
import {Refusal} from '../../api';
import {File, type Area, type Call} from '../../area';
import {picture} from '../../pictures';
import {catalogue} from '../../shop/catalogue';
import {sheet} from '../../sheet';
import {htmlPage, readingPage} from './readingPages';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.css': 'text/css',
  '.js': 'text/javascript',
  '.woff2': 'font/woff2',
};

/** The files of a folder, by their names. */
const filesIn = (folder: string) => {
  const files = readdirSync(folder);
  return ({params}: Call): File => {
    const name = params.rest || 'index.html';
    if (!files.includes(name)) throw new Refusal(404, {message: `The dashboard has no ${name}`});
    return new File(types[extname(name)], readFileSync(join(folder, name)));
  };
};

/** Documents and pictures are made up from the name they are asked by. */
function staticFile({params}: Call): File {
  const name = params.rest;
  const [, ownName, ending] = /([^/]*)\.(\w+)$/.exec(name) ?? [];
  if (ending === 'pdf') return documentOf(ownName);
  if (ending === 'html') return readingPage(ownName);
  return picture(name);
}

/** What buyers see of a product. */
function productPage({query, origin}: Call): File {
  const product = Object.values(catalogue)
    .flat()
    .find(({osn}) => osn === query.pid);
  if (!product) throw new Refusal(404, {message: `Nobody sells ${query.pid}`});
  const {title, price, picture} = product;
  return htmlPage(
    title,
    `<img src="${origin}/static/images/${picture}.png" width="100%" alt=""><h1>${title}</h1>₹${price}`,
  );
}

function documentOf(name: string): File {
  const title = name.charAt(0).toUpperCase() + name.slice(1).replaceAll('-', ' ');
  const page = sheet(420, 595);
  page.write('Orvanta Stallwick', 32, 48, {size: 11});
  page.write(title, 32, 76, {size: 20, isBold: true});
  page.rule(90);
  page.write('A sample document of the demo marketplace.', 32, 116, {size: 12});
  return page.print();
}

/** In the place of a video: its name, on a screen that lives. */
const videoPage = ({params}: Call): File =>
  new File(
    'text/html',
    `<!doctype html><meta charset="utf-8"><title>${params.video}</title>
    <style>
      body {margin: 0; height: 100vh; display: grid; place-items: center; color: #fff;
        font: 600 18px sans-serif; background: linear-gradient(90deg, #1d3fc4, #5b2a9d, #1d3fc4) 0 / 300%;
        animation: play 6s linear infinite}
      @keyframes play {to {background-position: 300%}}
      .paused {animation-play-state: paused}
    </style>
    <p>▶ ${params.video.replaceAll('-', ' ')}</p>
    <script>
      addEventListener('message', ({data}) => {
        if (!String(data).includes('pauseVideo')) return;
        document.body.className = 'paused';
        document.querySelector('p').textContent = '⏸ Paused';
      });
    </script>`,
  );

export const site: Area = {
  publicRoutes: {
    'GET /dashboard/static/*': staticFile,
    'GET /dashboard/shop/dl/product/p/itme': productPage,
    'GET /dashboard/learner/articles/show/:name': ({params}) => readingPage(params.name),
    'GET /dashboard/embed/:video': videoPage,
    'GET /dashboard/vi/:video/hqdefault.jpg': ({params}) => picture(`${params.video}.png`),
    'GET /dashboard/*': filesIn(join(__dirname, 'site')),
  },
};
