import {chooseSections, readSections} from './sections';

const price = (value: string) => ({key: 'orvanta_selling_price', default_value: [{value}]});
const read = (...fields: {key: string; [member: string]: unknown}[]) =>
  readSections({content: [{key: 'Part', fields}]})[0].fields!;

test('prices stand last in their own order, all else as the server has it', () => {
  const keys = ['final_price', 'hsn', 'mrp', 'orvanta_selling_price', 'weight'];
  expect(read(...keys.map(key => ({key}))).map(({key}) => key)).toEqual([
    'hsn',
    'weight',
    'orvanta_selling_price',
    'mrp',
    'final_price',
  ]);
});

test('the stock field holds the actual stock', () => {
  const [stock, actual] = read(
    {key: 'stock_size', type: 'TEXTFIELD', default_value: [{value: '0'}]},
    {key: 'actual_stock_size', type: 'TEXTFIELD', default_value: [{value: '18'}]},
  );
  expect(stock.default_value).toEqual([{value: '18'}]);
  expect(actual.type).toBeNull();
});

test.each([
  ['500', '450', [{value: '450'}]],
  ['450', '450', [{value: '450'}]],
  ['500', '550', []],
])('at ₹%s, a minimum order that helps up to ₹%s is advised', (selling, highest, advice) => {
  const minimum = {key: 'minimum_order_quantity', recommended_minoq_osp: highest, is_hidden: true};
  expect(read(minimum, price(selling))).toMatchObject([
    price(selling),
    {type: 'MINOQ_ADVICE', default_value: advice},
    minimum,
  ]);
});

test('a rule about a joint fulfilment holds for each partner, other joined texts stay whole', () => {
  const rule = (depends_on: string) => ({depends_on, dependency_values: ['OFS_AND_NON_OFS']});
  const [field] = read({key: 'x', dependencies: [rule('service_profile'), rule('other')]});
  expect(field.dependencies?.map(({dependency_values}) => dependency_values)).toEqual([
    ['OFS_AND_NON_OFS', 'OFS', 'NON_OFS'],
    ['OFS_AND_NON_OFS'],
  ]);
});

test('only the price or only the stock is left where only that is edited', () => {
  const sections = readSections({
    content: [
      {key: 'Price details', fields: [price('1')]},
      {key: 'Inventory details', fields: [{key: 'stock_size'}, {key: 'shelf'}]},
    ],
  });
  const keysFor = (visit: object) =>
    chooseSections(sections, visit).flatMap(({fields}) => fields!.map(({key}) => key));
  expect(keysFor({isPrice: true})).toEqual(['orvanta_selling_price']);
  expect(keysFor({isStock: true})).toEqual(['stock_size']);
  expect(keysFor({})).toHaveLength(3);
  expect(chooseSections(sections.slice(1), {isPrice: true})).toHaveLength(1);
});
