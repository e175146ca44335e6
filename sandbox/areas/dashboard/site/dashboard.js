import {pagesOf} from './pages.js';

const isInFrame = window.parent !== window;
const depth = () => history.state?.depth ?? 0;

// A phone's web view knows where its page is and carries its messages. For the frame that a
// browser shows instead, the page has to tell both by itself.
const tellFrame = message => window.parent.postMessage(message, '*');
const tellPlace = url => tellFrame({type: 'navigation', url, canGoBack: depth() > 0});
if (isInFrame) {
  window.ReactNativeWebView ??= {postMessage: tellFrame};
  addEventListener('message', ({data}) => data === 'goBack' && history.back());
}

const tellApp = message => window.ReactNativeWebView?.postMessage(JSON.stringify(message));

function follow(click) {
  const url = new URL(click.currentTarget.href);
  const isHere = url.href.split('#')[0] === location.href.split('#')[0];
  if (!isHere && !isInFrame) return;
  click.preventDefault();
  if (!isHere) return tellPlace(url.href);
  open(url.hash.slice(1));
}

function open(address) {
  if (location.hash !== `#${address}`) {
    history.pushState({depth: depth() + 1}, '', `#${address}`);
  }
  show();
}

const element = (tag, properties, ...children) => {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
};

const text = (tag, textContent) => element(tag, {textContent});

const slug = label => label.toLowerCase().replace(/\W+/g, '-');

const row = (address, [label, note, target]) =>
  element(
    'a',
    {href: Array.isArray(target) ? `#${address}/${slug(label)}` : target, onclick: follow},
    text('span', label),
    text('small', note),
  );

const field = ({label, inputMode = 'text'}) =>
  element('label', {}, text('small', label), element('input', {inputMode}));

/** Tells the marketplace something about the shop; what it refuses stands at the field. */
async function save(change, kind = 'business') {
  const headers = {'content-type': 'application/json'};
  const refusal = await fetch(kind, {method: 'POST', headers, body: JSON.stringify(change)})
    .then(async reply => {
      const answer = await reply.text(); // It may break off, whatever it began with.
      return reply.ok ? '' : JSON.parse(answer).message;
    })
    .catch(() => 'No answer came. Please look whether it has arrived.');
  if (!refusal) await load();
  else {
    const input = document.querySelector('main input');
    input?.setCustomValidity(refusal);
    input?.reportValidity();
    input?.addEventListener('input', () => input.setCustomValidity(''), {once: true});
  }
  return !refusal;
}

/** While a press is at work, another one does nothing. */
const button = ([textContent, press]) =>
  element('button', {
    textContent,
    async onclick() {
      this.disabled = true;
      try {
        await press({open, save, tellApp, text: document.querySelector('main input')?.value});
      } finally {
        this.disabled = false;
      }
    },
  });

const figure = ([label, value]) => element('div', {}, text('small', label), text('strong', value));

function chart(bars) {
  const most = Math.max(1, ...bars.map(([, units]) => units));
  const lines = bars.map(([label, units]) => {
    const bar = element('i', {});
    bar.style.width = `calc((100% - 140px) * ${units / most})`;
    return element('p', {}, text('small', label), bar, text('b', units));
  });
  const save = element('button', {
    textContent: 'Save as picture',
    onclick: () => tellApp({id: 'downloadBase64Image', action: pictureOf(bars, most)}),
  });
  return element('section', {className: 'chart'}, ...lines, save);
}

function pictureOf(bars, most) {
  const canvas = element('canvas', {width: 640, height: 60 * bars.length + 20});
  const drawing = canvas.getContext('2d');
  drawing.fillStyle = '#fff';
  drawing.fillRect(0, 0, canvas.width, canvas.height);
  drawing.font = '22px sans-serif';
  bars.forEach(([label, units], index) => {
    const top = 20 + 60 * index;
    drawing.fillStyle = '#2a55e5';
    drawing.fillRect(200, top, (380 * units) / most, 36);
    drawing.fillStyle = '#3d464d';
    drawing.fillText(label, 16, top + 26);
    drawing.fillText(units, 210 + (380 * units) / most, top + 26);
  });
  return canvas.toDataURL('image/png');
}

/** A page of its own, or the one that a row of another page opens. */
function pageAt(pages, address) {
  const [, parent, name] = /^(.*)\/(.*)$/.exec(address) ?? [];
  const opened = pages[parent]?.rows?.find(([label]) => slug(label) === name);
  if (pages[address] || !opened) return pages[address] ?? pages.dashboard;
  const [title, lead, lines] = opened;
  return {title, lead, lines};
}

let pages;

async function load() {
  const {shop} = await (await fetch('session')).json();
  pages = pagesOf(shop);
  document.querySelector('header button').hidden = !shop?.hasDrawer;
  document.querySelector('footer').textContent = shop
    ? `Signed in as ${shop.name}`
    : 'Not signed in';
}

function show() {
  const [address, query] = location.hash.slice(1).split('?');
  const page = pageAt(pages, address);
  const {
    title,
    lead,
    figures = {},
    bars,
    lines = [],
    rows = [],
    field: asked,
    buttons = {},
    event,
  } = typeof page === 'function' ? page(Object.fromEntries(new URLSearchParams(query))) : page;
  document
    .querySelector('main')
    .replaceChildren(
      text('h1', title),
      text('p', lead),
      element('section', {className: 'figures'}, ...Object.entries(figures).map(figure)),
      ...(bars?.length ? [chart(bars)] : []),
      element('section', {className: 'lines'}, ...lines.map(line => text('p', line))),
      element('nav', {}, ...rows.map(entry => row(address, entry))),
      ...(asked ? [field(asked)] : []),
      ...Object.entries(buttons).map(button),
    );
  if (event) tellApp({logEvent: {id: 'logEvent', event, [event]: {step: 'first'}}});
  if (isInFrame) tellPlace(location.href);
}

addEventListener('popstate', show);
document.querySelector('header button').onclick = () => tellApp({id: 'menu', action: 'open'});
await load();
show();
