/*
 * Builds a complete HTML page about selling on Kinnabo as one string. Small helpers wrap texts,
 * pictures and links in tags; the topics feed both the table of contents and the last section, and
 * the sections are joined into the page template. All of it runs once, when the module is first
 * imported, so the configured host must be known by then and later changes to it do not reach the
 * page. useAddListing hands the result to a web view.
 */
import {envConfig} from '@/runtime/config';
import {remoteImage} from '@/ui/format';

/**
 * The name comes without its ending: 'kinnabo-sell' asks for kinnabo-sell.png. The empty alt marks
 * the picture as decoration, which screen readers may pass over.
 */
const banner = (file: string) => `<img alt="" src="${remoteImage(`${file}.png`)}">`;

/**
 * Wraps each text in a tag of its own and joins them without a separator, so paragraphs('a', 'b')
 * gives <p>a</p><p>b</p>. Nothing is escaped: a text with < or & has to be written as HTML
 * already.
 */
const paragraphs = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('');

/** How each process compares with Orvanta's; most have an article in the learning centre. */
const topics: {title: string; text: string; article?: string}[] = [
  {
    title: 'Registration and onboarding',
    text: 'There is nothing to register: your Orvanta seller account sells on Kinnabo, too.',
    article: 'onboarding',
  },
  {
    title: 'Cataloguing and listing',
    text: '(a) Fewer details are mandatory. (b) Pictures taken with a phone are accepted. (c) Each listing passes the same quality check.',
    article: 'cataloguing',
  },
  {
    title: 'Inventory health',
    text: 'Stock is kept and counted as it is for Orvanta.',
    article: 'inventory',
  },
  {
    title: 'Order processing',
    text: 'Orders are packed and handed over in the same way. The product goes to the buyer directly, not through the reseller.',
    article: 'orders',
  },
  {
    title: 'Packaging guidelines',
    text: 'The same materials and sizes go for both, and the same advice on green packaging.',
    article: 'packaging',
  },
  {
    title: 'Returns',
    text: 'Returns come back to the place that the product was sent from.',
    article: 'returns',
  },
  {
    title: 'Payments',
    text: 'Payments reach the bank account that you have named for Orvanta.',
    article: 'payments',
  },
  {
    title: 'Growth',
    text: 'Recommendations for Kinnabo appear beside those for Orvanta.',
    article: 'growth',
  },
  {
    title: 'Advertising campaigns',
    text: 'Campaigns are not available on Kinnabo, and your ads credit cannot be used there.',
  },
  {
    title: 'Seller protection claims',
    text: 'Claims are filed and decided as they are for Orvanta.',
    article: 'claims',
  },
  {
    title: 'Seller support',
    text: 'The same support answers questions on both.',
    article: 'support',
  },
  {
    title: 'Fulfilment programmes',
    text: 'Express pickups and pickups on Sundays go for Kinnabo orders, too.',
    article: 'fulfilment',
  },
];

/**
 * The space at the start parts the link from the sentence before it. When the guide is shown by
 * useAddListing, a tap on the link ends in its shouldLoad, which opens the address in the browser.
 */
const learnMore = (article: string) =>
  ` <a target="_blank" href="https://${envConfig.APP_HOST}/LearningCenter/${article}">Learn more</a>`;

/**
 * In each entry the first string is the heading and all the others are its content, joined in
 * order; the one about listing a product has two such pieces. The topics are numbered by their
 * place: the first becomes "1. Registration and onboarding", and moving one renumbers those after
 * it. A topic without an article, such as the ninth, ends after its text with no link.
 */
const sections = [
  [
    'What is Kinnabo?',
    paragraphs(
      'Kinnabo by Orvanta is a platform on which resellers recommend products to the people they know.',
      'Sellers pay no commission there, and reach buyers who look for a good price.',
    ),
  ],
  [
    'Benefits',
    `<ul>
      <li><b>No commission.</b> Nor are there vertical, fixed or collection fees for verticals that are listed on Kinnabo only. Your Orvanta listings keep their commission.</li>
      <li><b>More buyers.</b> Resellers show your products in their own circles.</li>
      <li><b>Easy pictures.</b> Simple photos are enough.</li>
      <li><b>No brand rules.</b> Your own brand needs no trademark.</li>
    </ul>`,
  ],
  [
    'How do I sell on Kinnabo?',
    paragraphs(
      'With your Orvanta seller account. What you list on the seller dashboard is available there already.',
    ),
  ],
  [
    'How do I list a product?',
    `<ol>
      <li>Open the listings page of the seller dashboard.</li>
      <li>Choose “Add new listing”.</li>
      <li>Choose Kinnabo as the platform.</li>
      <li>Choose the vertical and fill in the details.</li>
      <li>Send the listing to the quality check.</li>
    </ol>`,
    paragraphs(
      'From there on all goes as for Orvanta. Your Orvanta listings are copied over by themselves: a second copy is rejected by the quality check.',
    ),
  ],
  [
    'How are orders fulfilled?',
    topics
      .map(
        ({title, text, article}, index) =>
          `<h2>${index + 1}. ${title}</h2><p>${text}${article ? learnMore(article) : ''}</p>`,
      )
      .join(''),
  ],
];

/** Tells sellers about the sibling platform. */
export const kinnaboGuide = `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>
      html {scroll-behavior: smooth}
      body {margin: 16px; font: 14px/20px sans-serif; color: #3D464D}
      h1 {font-size: 20px; line-height: 24px}
      h2 {font-size: 16px}
      img {display: block; width: 100%; margin: 8px 0}
      a {color: #2A55E5}
    </style>
  </head>
  <body>
    <h2>Kinnabo by Orvanta</h2>
    ${banner('kinnabo-sell')}${banner('kinnabo-reach')}
    <b>Table of Contents</b>
    ${topics.map(({title}) => `<div>${title}</div>`).join('')}
    ${sections.map(([title, ...content]) => `<h1>${title}</h1>${content.join('')}`).join('')}
    <p>We look forward to your products on Kinnabo.</p>
  </body>
</html>`;
