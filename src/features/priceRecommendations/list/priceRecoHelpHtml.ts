import {questionsPage} from '@/shell/webview';

/** What sellers read about recommended prices. */
export const priceRecoHelpHtml = questionsPage(
  'Recommended prices help your products sell more, at a settlement that you know beforehand.',
  [
    [
      'What are price recommendations for?',
      `<ul>
        <li>They show for which of your products another price would sell better.</li>
        <li>They tell what you would receive at that price.</li>
        <li>They let you change the price at a touch.</li>
      </ul>`,
    ],
    [
      'How are they worked out?',
      'From the prices of the same and of similar products, from how often buyers look at yours, put it into their cart and buy it, and from your stock.',
    ],
    [
      'Which kinds are there?',
      `<ol>
        <li><b>Win Buy Now:</b> the price at which buyers see your offer first.</li>
        <li><b>Competitive pricing:</b> the price at which others sell the same product.</li>
        <li><b>Best price among similar products:</b> the price that stands out in a search.</li>
        <li><b>Carts and wishlists:</b> the price at which waiting buyers decide.</li>
        <li><b>Inventory liquidation:</b> the price that clears a stock that has lain for long.</li>
      </ol>`,
    ],
    [
      'What do the product tags mean?',
      `<ol>
        <li><b>High Impact:</b> products whose sales would grow most.</li>
        <li><b>Top Performing:</b> the fifth of your products that sells best.</li>
        <li><b>New:</b> products that you listed in the last 30 days.</li>
        <li><b>Slow Selling:</b> products in the lower half of your sales.</li>
        <li><b>All Products:</b> every product with a recommendation.</li>
      </ol>
      <p>Sales are those of the last 30 days. A top performing product has sold more than 10 units in them, a slow selling one at least 1.</p>`,
    ],
    ['How often are they refreshed?', 'Once a day. Prices of other sellers can change in between.'],
    [
      'What happens when I ignore one?',
      'It leaves your list, and your price stays as it is. Your reason helps us recommend better prices.',
    ],
    [
      'Can I undo an accepted price?',
      'Yes: open the listing under My Listings, and edit its price.',
    ],
  ],
);
