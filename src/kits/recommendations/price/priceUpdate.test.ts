import {tellsTruly} from '@test/tellsTruly';
import {priceInsights} from './priceInsights';
import {type PriceReco} from './priceReco';
import {acceptance, acceptPrice, rejection} from './priceUpdate';

const insight = {
  id: 'I1',
  entity_id: 'L1',
  insight_attributes: {recommended_osp: 450},
  enriched_attributes: {orvanta_selling_price: 500, mrp: null, product_id: 'P1'},
} as PriceReco;

const withVariants = 'pr.insight_update_attributes_with_variants_view';

test.each([
  [undefined, '450', withVariants],
  [450, '450', withVariants],
  [0, '450', withVariants],
  [470, '470', 'pr.insight_update_attributes_view_v2'],
])('accepting at %s sells at %s', (price, sent, viewId) => {
  const {insightMeta, ...rest} = acceptance(insight, price);
  expect(rest.viewId).toBe(viewId);
  expect(insightMeta?.insight_super_types?.[0].data?.[0].attributes?.[0]).toMatchObject({
    granular_value: 'L1',
    actionable_key_value: sent,
    metaDataString:
      '{"adoption_value_tag":"","current_osp":500,"mrp":"","product_id":"P1","recommended_osp":450}',
  });
});

test('an ignored price changes nothing, and always has a reason', () => {
  const {viewId, insightMeta} = rejection(insight);
  expect(viewId).toBe('pr.insight_reject_view_v2');
  expect(insightMeta).toMatchObject({
    action: 'REJECT',
    reason: 'Price recommendation rejected without reason via mobile app',
    insight_super_types: [{data: [{attributes: []}]}],
  });
  expect(rejection(insight, 'Too low').insightMeta?.reason).toBe('Too low via mobile app');
});

tellsTruly({
  async 'sell at a recommended price'(loseAnswerTo) {
    const {list, getVariables} = priceInsights;
    const {data: page} = await list.fetchPage(1, getVariables('ALL', ''));
    loseAnswerTo('insightUpdate');
    return acceptPrice(page!.rows[0] as PriceReco);
  },
});
