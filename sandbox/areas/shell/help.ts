import {type Area} from '../../area';

interface Entry {
  title: string;
  description: string;
}

const claimView: Entry[] = [
  {
    title: 'What is the Tavigo programme?',
    description:
      'It pays you back when a return reaches you damaged, incomplete, or as another product than the one you sent.',
  },
  {
    title: 'How long does a claim take?',
    description: 'At least 6 days. You are asked in the conversation if anything is missing.',
  },
  {
    title: 'What does "Awaiting Seller Response" mean?',
    description:
      'We have a question about your claim. Without an answer within 3 days it is closed.',
  },
];

const claimCreate: Entry[] = [
  {
    title: 'Which photos do I need?',
    description:
      'One of the shipping label, with Tracking ID and Order ID to be read, and at least two of the product from different sides.',
  },
  {
    title: 'Until when can I claim?',
    description: 'Within the days after delivery that the programme allows for your tier.',
  },
];

const support: Entry[] = [
  {
    title: 'When will I get an answer?',
    description: 'Within 2 working days. Urgent matters such as a missed pickup go first.',
  },
  {
    title: 'Can I reopen a ticket?',
    description: 'Yes, up to 7 days after it was resolved.',
  },
];

const categories: Record<string, Entry[]> = {
  tvg_view: claimView,
  tvg_create: claimCreate,
  SS: support,
};

/** What there is to know about a part of the app. */
export const help: Area = {
  sellerRoutes: {'GET /faqs': ({query}) => ({content: categories[query.categoryId] ?? []})},
};
