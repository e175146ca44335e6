import {DomUtils, ElementType, parseDocument} from 'htmlparser2';
import {type TextStyle} from 'react-native';
import {envConfig} from '@/runtime/config';

type Node = ReturnType<typeof parseDocument>['children'][number];
type Element = Extract<Node, {name: string; children: Node[]}>;

/** A piece of text with one look. */
export interface Run {
  text: string;
  look?: TextStyle;
  /** Where a press on it leads. */
  href?: string;
}

type Content =
  | {kind: 'text'; runs: Run[]}
  | {kind: 'picture'; url: string; name?: string}
  | {kind: 'rule'}
  | {kind: 'list'; numbered: boolean; items: Block[][]}
  | {kind: 'table'; rows: Cell[][]};

/** Stands on lines of its own. */
export type Block = Content & {
  /** Apart from what is above it, as paragraphs are. */
  apart: boolean;
};

export interface Cell {
  blocks: Block[];
  /** What its text asks for; the widest cell decides for its column. */
  width: number;
  isHeading: boolean;
}

/** Neither they nor what is in them is for the seller to read. */
const dropped = new Set(
  'script style head title template noscript iframe object embed applet audio video canvas svg math map input button select textarea datalist dialog'.split(
    ' ',
  ),
);

const paragraphs = new Set('p h1 h2 h3 h4 h5 h6 blockquote pre dl figure'.split(' '));

const otherBlocks = new Set(
  'div section article header footer main aside nav address center form fieldset li dt dd figcaption caption'.split(
    ' ',
  ),
);

const heading: TextStyle = {fontSize: 16, lineHeight: 24, fontWeight: 'bold'};

/** Bold text is not among them: servers mark whole messages so. */
const looks: Readonly<Record<string, TextStyle | undefined>> = {
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map(level => [`h${level}`, heading])),
  i: {fontStyle: 'italic'},
  em: {fontStyle: 'italic'},
  u: {textDecorationLine: 'underline'},
  s: {textDecorationLine: 'line-through'},
  del: {textDecorationLine: 'line-through'},
};

const openSchemes = ['http', 'https', 'mailto', 'tel', envConfig.APP_SCHEME];

/** Any other address, such as that of a script, is nothing to open. */
function openable(address = ''): string | undefined {
  const [scheme] = address.trim().split(':', 1);
  return openSchemes.includes(scheme.toLowerCase()) ? address.trim() : undefined;
}

const isPicture = (address = '') => /^(https?:|data:image\/)/i.test(address);

/** White space counts as one blank within a line, and for nothing at its ends. */
function tidy(runs: Run[]): Run[] {
  let follows = '\n';
  const line = runs.map(run => {
    const isBreak = run.text === '\n';
    let text = isBreak ? run.text : run.text.replace(/[ \t\r\n\f]+/g, ' ');
    if (/[ \n]$/.test(follows)) text = text.replace(/^ /, '');
    if (text) follows = text;
    return {...run, text};
  });
  while (line.length > 0 && !line[line.length - 1].text.trimEnd()) line.pop();
  return line.filter(run => run.text);
}

const isElement = (node: Node): node is Element => ElementType.isTag(node);

function readRow(row: Element): Cell[] {
  const cells = row.children.filter(isElement);
  const isHead = row.parent !== null && 'name' in row.parent && row.parent.name === 'thead';
  return cells.map(cell => {
    const text = DomUtils.textContent(cell).replace(/\s+/g, ' ').trim();
    return {
      blocks: readBlocks(cell.children),
      width: Math.min(Math.max(text.length * 12, 10), 120),
      isHeading: isHead || cell.name === 'th',
    };
  });
}

function readBlocks(nodes: Node[], around: Omit<Run, 'text'> = {}): Block[] {
  const blocks: Block[] = [];
  let line: Run[] = [];
  let apart = false;

  const push = (content: Content) => {
    blocks.push({...content, apart: apart && blocks.length > 0});
    apart = false;
  };
  const endLine = () => {
    const runs = tidy(line);
    line = [];
    if (runs.length > 0) push({kind: 'text', runs});
  };
  const add = (content: Content) => {
    endLine();
    apart = true;
    push(content);
    apart = true;
  };

  const readTable = (table: Element, rows: Cell[][], within: typeof around) => {
    for (const node of table.children) {
      if (!isElement(node)) continue;
      if (node.name === 'tr') rows.push(readRow(node));
      else if (/^t(head|body|foot)$/.test(node.name)) readTable(node, rows, within);
      else read(node, within);
    }
    return rows;
  };

  function read(node: Node, within: typeof around): void {
    if (node.type === ElementType.Text) {
      line.push({...within, text: node.data});
      return;
    }
    if (!isElement(node) || dropped.has(node.name)) return;
    const {name, attribs, children} = node;
    switch (name) {
      case 'br':
        line.push({text: '\n'});
        return;
      case 'hr':
        return add({kind: 'rule'});
      case 'img':
        if (isPicture(attribs.src)) add({kind: 'picture', url: attribs.src, name: attribs.alt});
        return;
      case 'ul':
      case 'ol': {
        const items = children.filter(isElement).map(item => readBlocks([item], within));
        return add({kind: 'list', numbered: name === 'ol', items});
      }
      case 'table':
        return add({kind: 'table', rows: readTable(node, [], within)});
    }
    const isParagraph = paragraphs.has(name);
    const standsAlone = isParagraph || otherBlocks.has(name);
    const inside = {
      href: name === 'a' ? openable(attribs.href) : within.href,
      look: looks[name] ? {...within.look, ...looks[name]} : within.look,
    };
    if (standsAlone) endLine();
    apart ||= isParagraph;
    for (const child of children) read(child, inside);
    if (standsAlone) endLine();
    apart ||= isParagraph;
  }

  for (const node of nodes) read(node, around);
  endLine();
  return blocks;
}

/** What there is to read in a text of the server's; styles and scripts in it count for nothing. */
export const readHtml = (html: string): Block[] => readBlocks(parseDocument(html).children);
