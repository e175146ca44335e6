import {questionsPage} from '@/shell/webview';

const blocks: [question: string, answer: string][] = [
  [
    'What are buyer questions?',
    'Before they buy, buyers ask about a product on its page. You can answer the questions about the products that you sell.',
  ],
  [
    'How do they work?',
    'When a buyer asks about one of your products, the question is assigned to you at once. You find it here.',
  ],
  [
    'What can I do?',
    'Answer some questions or all of them. Every answer is reviewed before it is published.',
  ],
  [
    'What are priority questions?',
    'Those for which you are the primary seller. If they are not answered within 24 hours, they pass to the next seller.',
  ],
  [
    'How are sellers chosen for priority questions?',
    'By their record: how often, how fast and how well they have answered questions about such products.',
  ],
  [
    'What happens after I submit an answer?',
    'It is checked against the guidelines below, then shown to all buyers on the product’s page.',
  ],
  [
    'What are the guidelines?',
    `<ol>
      <li>Answer what was asked.</li>
      <li>Write in English only.</li>
      <li>Be concise: 200 characters at most, spaces included.</li>
      <li>Leave out phone numbers, addresses and other contact details.</li>
      <li>Use no profane or abusive language.</li>
    </ol>`,
  ],
];

/** What sellers read about buyers' questions. */
export const buyerQnsHelpHtml = questionsPage(
  'Good answers help buyers decide, and your products sell better.',
  blocks,
);
