/*
 * Feeds two fixed pieces of markup to RenderHTML, one of running text and one with a table.
 */
import {RenderHTML} from '../../html/RenderHTML';
import {Sample} from '../Sample';

/**
 * Mixes upper and lower case tags, a list nested in a list item, a web and a mail link, unclosed
 * hr and br, and closing text outside any paragraph.
 */
const notice = `<P>Your listing was <B>blocked</B> because its picture shows <i>another brand</i>.</P>
<p>What to do:</p>
<ol><li>Take a <u>new picture</u> of the product</li>
<li>Upload it in the <a href="https://help.orvanta.test/pictures">catalogue</a>:<ul><li>in front</li><li>from the side</li></ul></li></ol>
<hr>Write to <a href="mailto:help@orvanta.test">help@orvanta.test</a><br>if anything is unclear.`;

/**
 * Four columns with long headings give the table its width; one cell holds a span between plain
 * words.
 */
const terms = `<h3>Fees</h3><table><thead><tr><th>Category</th><th>Fixed fee</th><th>Commission on each item</th><th>From</th></tr></thead>
<tbody><tr><td>Kitchen</td><td>Fee <span>₹20</span> per item</td><td>8.5%</td><td>1 March</td></tr>
<tr><td>Clothing and footwear</td><td>₹35</td><td>12%</td><td>1 April</td></tr></tbody></table>`;

export const HtmlPanel = () => (
  <>
    <Sample title="RenderHTML: paragraphs, lists, links">
      <RenderHTML html={notice} />
    </Sample>
    <Sample title="A table wider than the screen">
      <RenderHTML html={terms} />
    </Sample>
  </>
);
