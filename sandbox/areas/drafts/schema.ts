import {staticHost} from '../../addresses';
import {type Draft} from '../../shop/drafts';
import {viewsOf} from '../../shop/pictures';

export interface Field {
  key?: string;
  title: string;
  is_mandatory?: boolean;
  [property: string]: unknown;
}

const text = (title: string, more: object = {}): Field => ({type: 'TEXTFIELD', title, ...more});
const number = (title: string, more: object = {}) => text(title, {data_type: 'DECIMAL', ...more});
const options = (title: string, allowed_values: Record<string, string>, more: object = {}) => ({
  type: 'OPTIONS',
  title,
  allowed_values,
  ...more,
});
const must = {is_mandatory: true};
const rupees = {qualifier_values: ['INR'], ...must};

const colours = {
  MULTI: 'Multicolour',
  BLACK: 'Black',
  WHITE: 'White',
  RED: 'Red',
  BLUE: 'Blue',
  GREEN: 'Green',
  YELLOW: 'Yellow',
  PINK: 'Pink',
  GREY: 'Grey',
  GOLD: 'Gold',
  SILVER: 'Silver',
  MAROON: 'Maroon',
};

const onlyWith = (depends_on: string, value: string) => [
  {dependency_type: 'VISIBILITY', depends_on, dependency_values: [value]},
  {dependency_type: 'MANDATORY', depends_on, dependency_values: [value]},
];

const groups: Record<string, Record<string, Field>> = {
  MANDATORY_CATALOG_ATTRIBUTES: {
    about: {type: 'LABEL', title: 'What buyers search for'},
    product_name: text('Product name', {...must, description: 'Without the brand.'}),
    colour: options('Colour', colours, must),
    net_weight: number('Net weight', {qualifier_values: ['kg', 'g'], ...must}),
    has_battery: {type: 'TOGGLE', title: 'Runs on a battery'},
    battery: options(
      'Kind of battery',
      {LI_ION: 'Lithium-ion', ALKALINE: 'Alkaline'},
      {is_visible: true, dependencies: onlyWith('has_battery', 'true')},
    ),
  },
  ADDITIONAL_ATTRIBUTES: {
    description: text('Description'),
    highlights: text('Highlights', {
      is_repeatable: true,
      description: 'A few words each; buyers see them first.',
    }),
    occasions: options(
      'Good for',
      {DAILY: 'Every day', FESTIVE: 'Festivals', GIFT: 'Gifts'},
      {action: 'MULTI_SELECT'},
    ),
  },
  LISTING_ATTRIBUTES: {
    sku_id: text('Your SKU', must),
    mrp: number('MRP', rupees),
    selling_price: number('Your selling price', rupees),
    hsn: text('HSN', must),
    packages: {
      type: 'ENTITY',
      title: 'Package',
      is_repeatable: true,
      entity_definition: ['Length', 'Breadth', 'Height'].map((title, widget_order) => ({
        key: title.toLowerCase(),
        widget_order,
        is_editable: true,
        ...number(title, {qualifier_values: ['cm'], ...must}),
      })),
    },
  },
};

const places = ['Front view', 'Side view', 'Back view', 'In use'];

const guidelines = {
  type: 'GUIDELINE',
  title: 'Image guidelines',
  guidelines: [
    {title: 'Size', default_value: [{value: 'At least 500 by 500 pixels.'}]},
    {
      title: 'Take care that',
      default_value: [
        {value: 'the product fills most of the picture'},
        {value: 'the background is plain and light'},
        {value: 'no logo or price is written over it'},
      ],
    },
  ],
};

export const fields = Object.entries(groups).flatMap(([card, group]) =>
  Object.entries(group).map(([key, field]) => ({card, key, field})),
);

const errorsOf = (message?: string) => (message ? [{message}] : []);

/** A draft's form, a list of fields for each of its cards. */
export function attributesOf({vertical, answers, images, problems}: Draft, origin: string) {
  const samples = viewsOf(vertical.replaceAll('_', '-'));
  const describe = ([key, field]: [string, Field]) => ({
    key,
    is_editable: true,
    is_visible: true,
    ...field,
    default_value: answers[key],
    errors: errorsOf(problems[key]),
    server_data: {attribute: key},
  });
  const image = (name: string) =>
    name.startsWith('http') ? name : `${staticHost(origin)}/images/480/480/${name}.png`;
  return {
    ...Object.fromEntries(
      Object.entries(groups).map(([card, fields]) => [card, Object.entries(fields).map(describe)]),
    ),
    IMAGE_ATTRIBUTES: [
      ...places.map((title, place) => ({
        type: 'IMAGE',
        title,
        description: `The product from the ${title.toLowerCase()}, on a light background.`,
        widget_order: place,
        is_editable: true,
        is_mandatory: place === 0,
        image_value: images[place] && image(images[place]),
        preview_url: image(samples[place]),
        errors: errorsOf(problems[place]),
        server_data: {source_key: 'images'},
      })),
      guidelines,
    ],
  };
}

/** The cards of the form. A product that is sold already has its price and stock elsewhere. */
export const cardsOf = (requestType: Draft['requestType']) =>
  [
    {key: 'IMAGE_ATTRIBUTES', value: 'Product Photos'},
    {key: 'MANDATORY_CATALOG_ATTRIBUTES', value: 'Product Details'},
    {key: 'ADDITIONAL_ATTRIBUTES', value: 'More Details'},
    {key: 'LISTING_ATTRIBUTES', value: 'Price and Parcel'},
  ]
    .slice(0, requestType === 'EDIT' ? 3 : 4)
    .map((card, position) => ({...card, order: String(position + 1)}));
