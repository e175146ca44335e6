import {type AttributeResponse, type FieldDependency, firstText} from '@/kits/serverForm';
import {type EditFormSchema, type EditFormSection, type ListingField} from './requests';

export const FIELD_KEYS = {
  ORVANTA_SELLING_PRICE: 'orvanta_selling_price',
  MINOQ: 'minimum_order_quantity',
  STOCK_SIZE: 'stock_size',
  ACTUAL_STOCK_SIZE: 'actual_stock_size',
  FULFILMENT_BY: 'service_profile',
} as const;
const {ORVANTA_SELLING_PRICE, MINOQ, STOCK_SIZE, ACTUAL_STOCK_SIZE, FULFILMENT_BY} = FIELD_KEYS;

/** The stock that is kept under one key is shown, and edited, under the other. */
export const shownKey = (key: string) => (key === ACTUAL_STOCK_SIZE ? STOCK_SIZE : key);

/** Prices stand last, in this order. */
const lastFields = [ORVANTA_SELLING_PRICE, MINOQ, 'mrp', 'usual_price', 'final_price'];

/** Fields of types that only this form has. */
export const OWN_TYPES = {FULFILMENT: 'FULFILMENT', MINOQ_ADVICE: 'MINOQ_ADVICE'} as const;

/** Joins the ids of several who keep and ship a listing together. */
const AND = '_AND_';
export const joinProfiles = (profiles: string[]) => profiles.join(AND);
export const splitProfiles = (profile: string) => profile.split(AND);

/** A rule about a joint fulfilment holds for each of those who take part, too. */
function withPartners({depends_on, dependency_values, ...rule}: FieldDependency): FieldDependency {
  const joint = depends_on === FULFILMENT_BY && dependency_values?.find(id => id.includes(AND));
  const partners = joint ? splitProfiles(joint) : [];
  return {...rule, depends_on, dependency_values: [...(dependency_values ?? []), ...partners]};
}

const asDrawn = (field: ListingField): ListingField => ({
  ...field,
  type: field.key === FULFILMENT_BY && field.type === 'OPTIONS' ? OWN_TYPES.FULFILMENT : field.type,
  // Here only what the server says may be edited is.
  is_editable: field.is_editable ?? false,
  dependencies: field.dependencies?.map(withPartners),
  entity_definition: field.entity_definition?.map(asDrawn),
});

/** Stands like a field above the minimum order quantity: what the price has to be for one to help. */
function adviceFor({recommended_minoq_osp}: ListingField, fields: ListingField[]): ListingField {
  const price = fields.find(({key}) => key === ORVANTA_SELLING_PRICE)?.default_value;
  const isTooDear = Number(firstText(price)) >= Number(recommended_minoq_osp);
  return {
    key: OWN_TYPES.MINOQ_ADVICE,
    type: OWN_TYPES.MINOQ_ADVICE,
    default_value: isTooDear ? [{value: recommended_minoq_osp}] : [],
  };
}

function readFields(fields: ListingField[]): ListingField[] {
  const actualStock = fields.find(({key}) => key === ACTUAL_STOCK_SIZE);
  const place = ({key}: ListingField) => lastFields.indexOf(key as (typeof lastFields)[number]);
  return [...fields]
    .sort((a, b) => place(a) - place(b))
    .map(asDrawn)
    .flatMap(field => {
      switch (field.key) {
        case STOCK_SIZE:
          return {...field, default_value: (actualStock ?? field).default_value};
        case ACTUAL_STOCK_SIZE:
          return {...field, type: null};
        case MINOQ:
          return field.recommended_minoq_osp ? [adviceFor(field, fields), field] : field;
        default:
          return field;
      }
    });
}

/** The form as the seller gets to see it. */
export const readSections = ({content}: EditFormSchema): EditFormSection[] =>
  (content ?? []).map(section => ({...section, fields: readFields(section.fields ?? [])}));

/** Where only the price or only the stock is edited, the rest of the form is left out. */
export function chooseSections(
  sections: EditFormSection[],
  {isPrice, isStock}: {isPrice?: boolean; isStock?: boolean},
): EditFormSection[] {
  const prices = isPrice && sections.find(({key}) => key === 'Price details');
  if (prices) return [prices];
  const stock = isStock && sections.find(({key}) => key === 'Inventory details');
  if (!stock) return sections;
  return [{...stock, fields: stock.fields?.filter(({key}) => key === STOCK_SIZE)}];
}

/** The form as the server holds it once it has taken these answers. */
export const withAnswers = (
  {content, ...schema}: EditFormSchema,
  answers: AttributeResponse[],
): EditFormSchema => ({
  ...schema,
  content: content?.map(section => ({
    ...section,
    fields: section.fields?.map(field => {
      const answer = answers.find(({key}) => key === shownKey(field.key));
      return answer ? {...field, default_value: answer.data} : field;
    }),
  })),
});
