/*
 * Holds the wording of the badge programme card and decides which parts a seller sees for each
 * tier. Entries that several tiers share are built once from the programme's name, then placed in
 * the lists beside the texts of that tier. The order of a list is the order on screen.
 * LoyviaSurelaneCard draws the list of the listing's tier and hands the option of a pressed action
 * to the page.
 */
import {type BulkAction, BulkActions, type ListingTier} from '@/kits/listings';

/**
 * The card leaves out whatever part is missing, so an entry may be a bare status line with just a
 * question, or nothing but a button.
 */
interface Entry {
  question?: string;
  answer?: string;
  points?: string[];
  /** Leads to the help page. */
  link?: string;
  action?: {text: string; option: BulkAction};
}

/** What a seller asks about the badge programme, by how the listing stands in it. */
export function questionsAbout(programme: string): Record<ListingTier, Entry[]> {
  const benefits: Entry = {
    question: `What are ${programme} benefits?`,
    points: [
      'Widely sought after feature by the customers',
      `Sellers see increased conversions for ${programme} products`,
    ],
  };
  const whatItIs: Entry = {
    question: `What is ${programme}?`,
    answer: `${programme} is a badge given based on product ratings and returns performance.`,
  };
  const shipping: Entry = {
    question: `What are the shipping charge implications for ${programme}?`,
    answer: `The shipping charge to all the customers will be Rs 40 if the total value of ${programme} items in an order is less than Rs 500. It will be subsidized to zero if the total value of ${programme} items in an order is greater than Rs 500.`,
    link: 'Know more',
  };
  // Button texts are in capitals: a programme named Abc gives "ADD TO ABC" and "REMOVE FROM ABC".
  const capitals = programme.toUpperCase();
  // The Record type makes the compiler ask for a list when ListingTier gains a member. The way in
  // is offered to eligible listings and the way out to those in the programme; the tiers none and
  // debadged explain themselves without a button, as there is nothing to opt into or out of.
  return {
    none: [
      {question: `Your listing is not eligible for ${programme}.`},
      whatItIs,
      benefits,
      {
        question: 'When can I become eligible?',
        points: [
          'This badge is  given based on the product performance in Returns and customer ratings.',
          'For sellers onboarded to Tallyo and OFS, this is automatically available.',
        ],
        link: 'Know more',
      },
    ],
    eligible: [
      {question: `Your listing is eligible for ${programme}.`},
      {action: {text: `ADD TO ${capitals}`, option: BulkActions.OptInSurelane}},
      whatItIs,
      benefits,
      shipping,
    ],
    surelane: [
      {question: `Congratulations, your listing is ${programme}.`},
      benefits,
      shipping,
      {action: {text: `REMOVE FROM ${capitals}`, option: BulkActions.OptOutSurelane}},
    ],
    debadged: [
      {question: `${programme} Badge is lost.`},
      {
        question: 'Why did de-badging happen?',
        answer: 'Due to poor performance in rating (lower ratings) and returns (higher returns)',
      },
      {
        question: 'When can I get the badge again?',
        answer: `You can get ${programme} badge by-`,
        points: [
          'Analysis the products having high return percentages with the help of return reasons for those products. You can check the returns reasons for your products under the ‘performance’ tab',
          'Work towards improving on those areas to ensure you will have less returns for them. This will also ensure you have good ratings for your products',
          'Please check the recommendation  card which will be available under ‘ Performance tab’ for Returns & Ratings',
        ],
      },
    ],
  };
}
