import {expandTile, formatCategory} from './expandTile';
import {type TileProp} from './records';

test.each([
  ['mobile_cover', 'Mobile Cover'],
  ['T-SHIRT', 'T SHIRT'],
  ['_tv_', ' Tv '],
])('%s reads "%s"', (vertical, name) => expect(formatCategory(vertical)).toBe(name));

const variables = {
  '{$topSeller1}': 'MOBILE_COVER',
  '{$topSeller2}': 'kurta',
  '{$topSeller3}': '',
  '{$price}': '$&',
};

/** As the cache hands records out: a change to one would throw. */
const tile = (record: TileProp): TileProp =>
  Object.freeze({...record, variables: Object.freeze({...variables, ...record.variables})});

test.each<[string, TileProp, string, string[]]>([
  [
    'lists as many names as it asks for',
    {content: 'Best: {$topSellers}', dynamicProps: {noOfCategory: 3}},
    'Best: MOBILE COVER, Kurta',
    ['MOBILE_COVER', 'kurta'],
  ],
  [
    'lists one name when it does not say',
    {content: '{$topSellers}'},
    'MOBILE COVER',
    ['MOBILE_COVER'],
  ],
  [
    'is about what has sold out, where nothing sells',
    {
      content: 'Sold out: {$soldOuts}',
      variables: {'{$topSeller1}': '', '{$topSeller2}': '', '{$soldOut1}': 'tv'},
    },
    'Sold out: Tv',
    ['tv'],
  ],
  [
    'keeps the second of two equal placeholders',
    {content: '{$price} and {$price}'},
    '$& and {$price}',
    ['MOBILE_COVER'],
  ],
])('a tile %s', (_, record, content, images) => {
  expect(expandTile(tile(record))).toMatchObject({content, images});
});
