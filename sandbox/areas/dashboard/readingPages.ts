import {File} from '../../area';

/**
 * Pages to read, by their file name without the ending: the title, and a line for each paragraph. One
 * that links lead to begins with its `#name`.
 */
const texts: Record<string, string> = {
  'seller-terms-of-use': `
    Terms of use
    You sell in your own name, at the prices that you set yourself.
    Orders leave within the time that you promise. Late ones cost you rating points.
    The marketplace takes its fees from your payments, as the fee card says on the day of the order.
    Either side can end this agreement with 30 days’ notice.`,
  'seller-privacy-policy': `
    Privacy policy
    We keep what we need to run your shop: your business details, your bank account, your orders.
    Couriers see the names and addresses on your parcels, and nobody else does.
    Ask for a copy of your data, or have it deleted, at privacy@orvanta.test.`,
  'advertising-terms': `
    Terms of advertising
    Your ads show buyers the products that you choose, in searches and beside others like them.
    You pay for clicks, and never more than the budget that you have set.
    The budget is taken from your ads wallet: free credits first, then the money that you have added.
    You can pause or end a campaign at any time.`,
  listings_help_static: `
    Help with your listings
    Active listings are seen by buyers. Inactive ones wait for a price, stock or a better picture.
    A red note on a listing says what is missing. Tap it to fix it.
    To change many at once, press and hold one of them in the list.
    #surelane The badge for assured quality, Loyvia or Surelane, stands on products with good ratings and few returns. Buyers find them first.
    A product gets it once 9 in 10 buyers keep it and rate it with 4 stars. It loses the badge when that changes.
    Buyers pay ₹40 for shipping when their products with the badge cost less than ₹500 together.`,
  webinar: `
    Getting ready for the Republic Day Sale
    Our experts answer on Friday at 5 PM, for an hour.
    Bring your questions about prices, stock and parcels. This page becomes the stream.`,
  settlements: `
    How your payment is worked out
    Your share of an offer is now taken off the marketplace’s fees.
    You pay less tax on those fees, and what reaches your bank stays the same.`,
  promotions_help_static: `
    Help with offers
    Join an offer with all of your listings or with some of them.
    You can leave until the day before it starts.
    What an offer has cost you is shown with each order item under Payments.`,
};

export const htmlPage = (title: string, content: string): File =>
  new File(
    'text/html',
    `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <link rel="stylesheet" href="/dashboard.css">
  </head>
  <body><main>${content}</main></body>
</html>`,
  );

export function readingPage(name: string): File {
  const text = texts[name] ?? name.replace(/[-_]/g, ' ');
  const [title, ...lines] = text.split('\n').flatMap(line => line.trim() || []);
  const paragraphs = lines
    .map(line => `<p>${line}</p>`.replace(/^<p>#(\w+) /, '<p id="$1">'))
    .join('');
  return htmlPage(title, `<h1>${title}</h1><section class="lines">${paragraphs}</section>`);
}
