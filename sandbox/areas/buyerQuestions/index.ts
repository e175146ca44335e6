import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {pictureAddress} from '../../shop/pictures';
import {type Question, questionsOf} from '../../shop/questions';

interface Answer {
  osn: string;
  qid: string;
  answer: string;
}

const statuses = [
  {key: 'ASSIGNED', value: 'unanswered'},
  {key: 'IN_REVIEW', value: 'in review'},
  {key: 'REJECTED', value: 'rejected'},
  {key: 'APPROVED', value: 'approved'},
];

const withStatus = ({shop}: SellerCall, status: string): Question[] =>
  questionsOf(shop).filter(question =>
    status === 'BOOKMARK' ? question.isBookmarked : question.status === status,
  );

const pageOf = <Row>({query}: SellerCall, rows: Row[]) => {
  const size = Number(query.pageSize);
  const end = (Number(query.pageNo) + 1) * size;
  return {data: rows.slice(end - size, end), hasMore: rows.length > end, total: rows.length};
};

const productOf = ({listing: {product}}: Question, origin: string) => ({
  title: product.title,
  image: pictureAddress(product, origin)
    .replace('{@width}', '120')
    .replace('{@height}', '120')
    .replace('?q={@quality}', ''),
});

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

function questionWith({shop}: SellerCall, id: string): Question {
  const question = questionsOf(shop).find(known => known.id === id);
  if (!question) throw new Refusal(404, {message: `Nobody asked ${id}`});
  return question;
}

const questions: Area = {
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
      const {osn, isPriority = 'true'} = call.query;
      const found = withStatus(call, call.params.status).filter(
        question =>
          (!osn || question.listing.product.osn === osn) &&
          String(question.isPriority) === isPriority,
      );
      return pageOf(call, found.map(toReply(call)));
    },

    'GET /buyersQuestions/question/:status/osn'(call: SellerCall) {
      const found = withStatus(call, call.params.status).filter(({isPriority}) => !isPriority);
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
      return pageOf(call, products);
    },

    'POST /buyersQuestions/question/:status'(call: SellerCall<Answer>) {
      const question = questionWith(call, call.body.qid);
      if (/\d{5}/.test(call.body.answer)) {
        throw new Refusal(400, {message: 'Please leave out phone numbers.'});
      }
      Object.assign(question, {status: 'IN_REVIEW', answer: call.body.answer, comment: undefined});
      return {status: 'success'};
    },

    'POST /buyersQuestions/bookmark/:id/:flag'(call: SellerCall) {
      questionWith(call, call.params.id).isBookmarked = call.params.flag === 'true';
      return {status: 'success'};
    },
  },
};

/** What buyers ask about a shop's products. */
export const buyerQuestions: Area[] = [questions];
