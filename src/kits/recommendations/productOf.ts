import {type InsightProduct} from './requests.types';

/** What a card shows of the product that a recommendation is about. */
export function productOf({product_attributes}: {product_attributes: InsightProduct | null}) {
  const view = product_attributes?.entityViews?.[0]?.view;
  return {title: view?.clean_title, imgURL: view?.image_url?.[0]?.url};
}
