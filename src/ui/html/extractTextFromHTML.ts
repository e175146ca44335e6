import {type Block, readHtml} from './readHtml';

function textOf(block: Block): string {
  switch (block.kind) {
    case 'text':
      return block.runs.map(({text}) => text).join('');
    case 'list':
      return block.items.map(allWords).join(' ');
    case 'table':
      return block.rows.map(row => row.map(({blocks}) => allWords(blocks)).join(' ')).join(' ');
    default:
      return '';
  }
}

const allWords = (blocks: Block[]): string => blocks.map(textOf).join(' ');

/** The words of a text with mark-up, one after the other, as its beginning is shown. */
export const extractTextFromHTML = (html: string): string =>
  allWords(readHtml(html)).replace(/\s+/g, ' ').trim();
