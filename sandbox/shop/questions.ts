import {remember, type Shop} from '../market';
import {type Listing, listingsOf} from './listings';

/** A buyer's question about a product, and what became of the answer. */
export interface Question {
  id: string;
  text: string;
  listing: Listing;
  status: 'ASSIGNED' | 'IN_REVIEW' | 'APPROVED' | 'REJECTED';
  answer?: string;
  /** Why the answer was turned down. */
  comment?: string;
  /** This shop is to answer before others may. */
  isPriority: boolean;
  isBookmarked: boolean;
}

const texts = [
  'Is this made in India?',
  'How long does the guarantee last?',
  'Does it come in other colours?',
  'Can I return it if it does not fit?',
  'Is it safe for children?',
  'How heavy is it?',
  'Is the box included?',
  'Can it be cleaned with water?',
  'Will the colour fade?',
  'How is it packed?',
];

const reasons = ['it holds a phone number', 'it does not answer the question'];

/** So many questions are open about the first products; the fourth has all kinds of answers. */
const openQuestions = [25, 7, 3, 0, 1, 2, 12];

const answered: Partial<Question>[] = [
  {status: 'IN_REVIEW', answer: 'Yes, for two years.'},
  {status: 'APPROVED', answer: 'Yes, it is made in Moradabad.'},
  {status: 'APPROVED', answer: 'It weighs 700 grams.'},
  {status: 'REJECTED', answer: 'Call me: 98450 11221', comment: reasons[0]},
  {status: 'REJECTED', answer: 'Hello', comment: reasons[1]},
];

export const questionsOf = remember((shop: Shop): Question[] => {
  const listings = listingsOf(shop);
  const ask = (listing: Listing, index: number, rest: Partial<Question> = {}): Question => ({
    id: `Q${listing.product.osn}${index + 1}`,
    text: index < texts.length ? texts[index] : `${texts[index % texts.length]} (${index + 1})`,
    listing,
    status: 'ASSIGNED',
    isPriority: listing !== listings[0] && index % 3 === 0,
    isBookmarked: index === 4,
    ...rest,
  });
  return listings.flatMap((listing, place) => [
    ...Array.from({length: openQuestions[place] ?? 0}, (_, index) => ask(listing, index)),
    ...(place === 3 ? answered.map((rest, index) => ask(listing, index, rest)) : []),
  ]);
});
