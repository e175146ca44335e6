/** What a visit of the form is about. */
interface EditParams {
  formType?: string;
  field?: string;
  isPrice?: boolean;
  isStock?: boolean;
}

const isMinimumOrder = ({field}: EditParams) => field === 'minOQ';

export function titleOf(visit: EditParams): string {
  if (visit.isPrice) return isMinimumOrder(visit) ? 'Edit MinOQ' : 'Edit Price';
  return visit.isStock ? 'Edit Stock' : (visit.formType ?? '');
}

/** The field that the seller came for. */
export function highlightOf(visit: EditParams): string | undefined {
  if (visit.isStock) return undefined;
  return isMinimumOrder(visit) ? 'minimum_order_quantity' : visit.field;
}

export function successText(visit: EditParams): string {
  if (visit.isStock) return 'Stock Edit Successful';
  if (!visit.isPrice) return 'Form successfully submitted';
  return isMinimumOrder(visit)
    ? 'Recommended price and minoq applied successfully'
    : 'Price Edit Successful';
}

const general = 'How are you liking Orvanta Stallwick App?';

const ratingMessages = {
  STOCK: 'How would you rate the new experience of editing Stock?',
  PRICE: 'How would you rate the new experience of editing Price?',
  FULFILMENT: general,
  PRICING: general,
};

function kindOf({isStock, isPrice, formType}: EditParams): keyof typeof ratingMessages {
  if (isStock) return 'STOCK';
  if (isPrice) return 'PRICE';
  return formType === 'FULFILMENT' ? 'FULFILMENT' : 'PRICING';
}

/** What the seller is asked to rate after a save. */
export function ratingQuestionFor(visit: EditParams) {
  const kind = kindOf(visit);
  return {
    action: `LISTINGS_EDIT_${kind}`,
    message: ratingMessages[kind],
    component: `${kind}_EDIT`,
  };
}
