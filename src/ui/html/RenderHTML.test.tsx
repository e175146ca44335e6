/*
 * Checks what `readHtml` makes of mark-up and what `RenderHTML` puts on the screen. Most cases
 * compare plain lines, which `linesOf` gets by joining the runs of each text block; the others
 * look at links, pictures and tables, where addresses and widths count too.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {openOutside} from '@/platform/linkOpener';
import {RenderHTML} from './RenderHTML';
import {readHtml} from './readHtml';

/** The text of each line, as it is read from top to bottom. */
const linesOf = (html: string) =>
  readHtml(html).flatMap(block =>
    block.kind === 'text' ? block.runs.map(run => run.text).join('') : `[${block.kind}]`,
  );

// Each row holds a name, the mark-up and the lines expected from it. A `<br>` stays within its
// block as `\n`, while paragraphs give entries of their own.
test.each<[string, string, string[]]>([
  ['words', 'Your <B>listing</B>\n  is <SPAN>blocked</SPAN> ', ['Your listing is blocked']],
  ['paragraphs', '<P>One</P>two<div>three<p>four</p></div>', ['One', 'two', 'three', 'four']],
  ['breaks', 'One <br> two<BR/>three<br>', ['One \ntwo\nthree']],
  ['signs', 'Price &lt; &#8377;500 AND > 20 &amp; up', ['Price < ₹500 AND > 20 & up']],
  ['a plain "<"', '5 < SIX and 7 > 3', ['5 < SIX and 7 > 3']],
  ['other tags', '<marquee>Sale</marquee> <o:p>now</o:p>', ['Sale now']],
  [
    'what is not for reading',
    '<style>p {}</style>A<script>alert(1)</script><iframe src="x">B</iframe><input value="C">',
    ['A'],
  ],
  ['broken mark-up', '<p>One<li>two</p></ul>three', ['One', 'two', 'three']],
])('reads %s', (_what, html, lines) => expect(linesOf(html)).toEqual(lines));

test('a link keeps its capitals; what could run code is plain text', () => {
  render(
    <RenderHTML
      html={`<A HREF="https://Help.test/Doc?id=Ab1">Read</A> <a href="java&#10;script:alert(1)">or run</a>
        <a href=" JAVASCRIPT:alert(1)">or that</a> <a href="data:text/html,x">or this</a>`}
    />,
  );
  // Four anchors, but one link: neither `javascript` nor `data` is a scheme to open, and a line
  // break inside the word, capitals or a blank before it don't change that.
  expect(screen.getAllByRole('link')).toHaveLength(1);
  fireEvent.press(screen.getByRole('link', {name: 'Read'}));
  expect(openOutside).toHaveBeenCalledWith('https://Help.test/Doc?id=Ab1');
});

test('a picture keeps its address', () => {
  // `toMatchObject` passes over `apart` and `name`, but the array must hold just this one block.
  expect(readHtml('<IMG SRC="https://Pictures.test/Ab1.PNG" onerror="alert(1)">')).toMatchObject([
    {kind: 'picture', url: 'https://Pictures.test/Ab1.PNG'},
  ]);
});

test('a table shows all that its cells hold, in columns as wide as their texts ask', () => {
  const html = `<table><thead><tr><th>Fee</th><th></th></tr></thead>
    <tbody><tr><td>Fee <span>₹20</span> per item</td><td>A</td></tr></tbody></table>`;
  const [table] = readHtml(html);
  if (table.kind !== 'table') throw new Error(table.kind);
  // 12 for each character, between 10 and 120: "Fee" gives 36, the empty heading 10, "A" 12, and
  // the 16 characters of "Fee ₹20 per item" would give 192 and stop at 120.
  expect(table.rows.map(row => row.map(({width}) => width))).toEqual([
    [36, 10],
    [120, 12],
  ]);
  render(<RenderHTML html={html} />);
  screen.getByText('Fee ₹20 per item');
});
