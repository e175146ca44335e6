/*
 * Lets a seller browse, answer and bookmark what buyers asked about the shop's products. The
 * reading routes start from withStatus, narrow its result, and cut a page from it with pageAsked;
 * the meta route just counts. The writing routes fetch one question by its id and change it in
 * place, so a changed status or bookmark decides in which list the question turns up next.
 */
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {plainPictureAddress} from '../../shop/pictures';
import {type Question, questionsOf} from '../../shop/questions';

interface Answer {
  osn: string;
  qid: string;
  answer: string;
}

/**
 * The position in this array becomes the order member in the meta reply. BOOKMARK is not among
 * them because it is a flag beside the status, and the meta reply gives it a group of its own.
 */
const statuses = [
  {key: 'ASSIGNED', value: 'unanswered'},
  {key: 'IN_REVIEW', value: 'in review'},
  {key: 'REJECTED', value: 'rejected'},
  {key: 'APPROVED', value: 'approved'},
];

/**
 * BOOKMARK is accepted in place of a status and selects by the flag, so a bookmarked question is
 * found there as well as under its own status. The counts in the meta reply come from here too,
 * without regard to priority.
 */
const withStatus = ({shop}: SellerCall, status: string): Question[] =>
  questionsOf(shop).filter(question =>
    status === 'BOOKMARK' ? question.isBookmarked : question.status === status,
  );

/**
 * pageNo is raised by one for pageOf, so 0 asks for page 1. The total is that of the whole result,
 * not of the page.
 */
function pageAsked<Row>({query}: SellerCall, found: Row[]) {
  const {rows, hasMore} = pageOf(found, Number(query.pageNo) + 1, query.pageSize);
  return {data: rows, hasMore, total: found.length};
}

const productOf = ({listing: {product}}: Question, origin: string) => ({
  title: product.title,
  image: plainPictureAddress(product, origin, 120),
});

/**
 * Takes the call first and returns a function of one question, which can be handed to map. A
 * question without an answer gets an empty answerDetails list.
 */
const toReply =
  ({origin}: SellerCall) =>
  (question: Question) => ({
    questionDetail: {
      id: question.id,
      text: question.text,
      productId: question.listing.product.osn,
      status: question.status,
      answerDetails: question.answer
        ? [{answerId: `A${question.id}`, text: question.answer, moderatorComment: question.comment}]
        : [],
    },
    isBookmark: question.isBookmarked,
    productInfo: productOf(question, origin),
    listingInfo: {listing_id: question.listing.id},
  });

/**
 * Hands out the element of the shop's list itself, not a copy, because the two POST routes write
 * to it.
 */
function questionWith({shop}: SellerCall, id: string): Question {
  const question = questionsOf(shop).find(known => known.id === id);
  if (!question) throw new Refusal(404, {message: `Nobody asked ${id}`});
  return question;
}

/** What buyers ask about a shop's products. */
export const buyerQuestions: Area = {
  sellerRoutes: {
    'GET /buyersQuestions/meta': (call: SellerCall) => ({
      metaData: [
        {
          key: 'ALL',
          value: 'My products',
          order: 1,
          priorityEnabled: true,
          sellerBuyersQuestionList: statuses.map((status, order) => ({
            ...status,
            order,
            count: withStatus(call, status.key).length,
          })),
        },
        {
          key: 'BOOKMARKED',
          value: 'Bookmarked',
          order: 2,
          priorityEnabled: true,
          sellerBuyersQuestionList: [
            {key: 'BOOKMARK', value: 'bookmarked', count: withStatus(call, 'BOOKMARK').length},
          ],
        },
      ],
    }),

    'GET /buyersQuestions/question/:status'(call: SellerCall) {
      // The query holds text, so the flag is compared as a string. A request that leaves
      // isPriority out gets the priority questions alone; the others need isPriority=false.
      const {osn, isPriority = 'true'} = call.query;
      const found = withStatus(call, call.params.status).filter(
        question =>
          (!osn || question.listing.product.osn === osn) &&
          String(question.isPriority) === isPriority,
      );
      return pageAsked(call, found.map(toReply(call)));
    },

    'GET /buyersQuestions/question/:status/osn'(call: SellerCall) {
      // Groups the questions that are not marked as priority by listing.
      const found = withStatus(call, call.params.status).filter(({isPriority}) => !isPriority);
      // Keeps a question if no earlier one has the same listing object. Questions on listings A,
      // B, A leave one row for A with a count of 2 and one for B with 1, and the total is then 2,
      // as it counts rows.
      const firstOfEach = found.filter(
        ({listing}, index) => found.findIndex(other => other.listing === listing) === index,
      );
      const products = firstOfEach.map(question => ({
        answeredProductListInfo: {
          productId: question.listing.product.osn,
          answersCount: found.filter(({listing}) => listing === question.listing).length,
        },
        productInfo: productOf(question, call.origin),
      }));
      return pageAsked(call, products);
    },

    'POST /buyersQuestions/question/:status'(call: SellerCall<Answer>) {
      const question = questionWith(call, call.body.qid);
      // Five digits in a row are enough to refuse: "98765" fails, "1000 ml" passes. The check
      // comes before the question is touched, so a refused answer changes nothing.
      if (/\d{5}/.test(call.body.answer)) {
        throw new Refusal(400, {message: 'Please leave out phone numbers.'});
      }
      // The new status moves the question to the list in review. The comment is cleared because it
      // belonged to the previous answer.
      Object.assign(question, {
        status: 'IN_REVIEW',
        answer: call.body.answer.trim(),
        comment: undefined,
      });
      return {status: 'success'};
    },

    'POST /buyersQuestions/bookmark/:id/:flag'(call: SellerCall) {
      // The flag arrives as text in the path: "true" sets the bookmark and other values clear it.
      // Repeating a request makes no difference.
      questionWith(call, call.params.id).isBookmarked = call.params.flag === 'true';
      return {status: 'success'};
    },
  },
};
