/*
 * Guides a seller from the kind of a new product to its brand: the category tree, a search, recent
 * and favourite verticals, descriptions and brand suggestions. The routes that deal in vertical
 * ids get them from verticalsOn, so a request has to name the same marketplace as the one from
 * which the app took its ids. Two things are kept per shop: the marketplace chosen last, and the
 * marked favourites.
 */
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';
import {categories} from '../../shop/categories';
import {chosenMarketplace} from '../../shop/drafts';
import {listingsOf} from '../../shop/listings';
import {pictureAddress, plainPictureAddress} from '../../shop/pictures';
import {pathOf, products, verticalName} from './products';

/** The sibling platform takes no electronics, and has numbers of its own for the other verticals. */
const categoriesOn = (marketplace: string) =>
  marketplace === 'KINNABO'
    ? categories.filter(({superCategory}) => superCategory !== 'Electronics')
    : categories;

/**
 * Ids are positions, not stored numbers: the first vertical is 1001, or 7001 on KINNABO, the next
 * one 1002 or 7002. Inserting or reordering categories therefore shifts the ids after that place,
 * and favourites marked earlier would point to other verticals. The distant starting numbers let
 * one set of favourites serve both marketplaces without mixing them up.
 */
const verticalsOn = (marketplace: string) =>
  categoriesOn(marketplace)
    .flatMap(({verticals}) => verticals)
    .map((vertical, index) => ({
      id: (marketplace === 'KINNABO' ? 7001 : 1001) + index,
      vertical_name: vertical,
      vertical_display_name: verticalName(vertical),
    }));

function categoryTree({shop, query: {marketplace}}: SellerCall) {
  // Loading the tree also records the choice for the shop. Whatever is not KINNABO counts as
  // ORVANTA, in line with how categoriesOn and verticalsOn treat it.
  chosenMarketplace(shop).marketplace = marketplace === 'KINNABO' ? marketplace : 'ORVANTA';
  // Numbered over the whole marketplace before the tree is split up; numbering inside a group
  // would give the same id to several verticals.
  const known = verticalsOn(marketplace);
  const places = categoriesOn(marketplace);
  // A Set keeps the order of first appearance, so the groups follow the order of the categories.
  const groups = [...new Set(places.map(({superCategory}) => superCategory))];
  return {
    category_tree: groups.map(group => ({
      super_category_group: group,
      groups: places
        .filter(({superCategory}) => superCategory === group)
        .map(({category, verticals}) => ({
          group_name: category,
          verticals: known.filter(({vertical_name}) => verticals.includes(vertical_name)),
        })),
    })),
  };
}

/**
 * Sends bare ids, in the order of the categories and not by date of sale. A vertical with several
 * listings appears once, and one that the marketplace does not take is left out.
 */
const recentVerticals = ({shop, query: {marketplace}}: SellerCall) => {
  const sold = listingsOf(shop).map(({product}) => product.vertical);
  return {
    label: 'Your Verticals',
    vertical_info: verticalsOn(marketplace)
      .filter(({vertical_name}) => sold.includes(vertical_name))
      .map(({id}) => ({id})),
  };
};

/**
 * Matches against the whole path, not just the name. If a path reads "Home > Kitchen > Water
 * Bottle", then "kitchen" finds it together with the other verticals of that category. Case is
 * ignored.
 */
const findVerticals = ({query: {query, marketplace}}: SellerCall) => ({
  vertical_suggestions: verticalsOn(marketplace)
    .map(({id, vertical_name, vertical_display_name}) => ({
      id,
      path: `${pathOf(vertical_name)} > ${vertical_display_name}`,
    }))
    .filter(({path}) => path.toLowerCase().includes(query.toLowerCase())),
});

const productsIn = (vertical: string) => products.filter(product => product.vertical === vertical);

function describe({query: {vertical}, origin}: SellerCall) {
  // A vertical without products leaves sample undefined, and the reply then has no picture.
  const [sample] = productsIn(vertical);
  const name = verticalName(vertical);
  return {
    image_infos: sample ? [{image_url: plainPictureAddress(sample, origin)}] : [],
    vertical_description: `${name} and what is sold with it. Accessories and spare parts have verticals of their own.`,
  };
}

/** What belongs to a vertical, and what sellers mistake for it: its neighbours. */
function guide({query: {vertical}, origin}: SellerCall) {
  // The neighbours are the verticals of the same category, the requested one among them. A
  // vertical that no category holds gives an empty guide.
  const neighbours = categories.find(({verticals}) => verticals.includes(vertical))?.verticals;
  return {
    vertical_guidelines: (neighbours ?? []).map(name => ({
      vertical_name: name,
      description: `${verticalName(name)} of every size and material, alone or in a set, new and in the maker’s own packaging. Products that were used or repaired, samples and parts of a set can not be listed here.`,
      image_info: productsIn(name)
        .slice(0, 3)
        .map(product => ({tag: product.title, url: pictureAddress(product, origin)})),
    })),
  };
}

/** The ids of the verticals that a seller has marked. */
const favouritesOf = remember((_shop: Shop) => new Set<string>());

const mostBrands = 8;
/**
 * Duplicates go before the cut, so up to eight different brands remain even when the first
 * products share one. The order of first appearance is kept.
 */
const distinct = (brands: string[]) => [...new Set(brands)].slice(0, mostBrands);

/** From the kind of a new product to its brand. */
export const newListing: Area = {
  sellerRoutes: {
    'GET /listings/category/tree': categoryTree,
    'GET /listings/verticals/recent': recentVerticals,
    'GET /listings/verticals/search': findVerticals,
    'GET /listings/vertical/description': describe,
    'GET /listings/vertical/guideline': guide,

    'GET /listings/verticals/favorite': ({shop, query: {marketplace}}: SellerCall) => ({
      favorite_verticals: verticalsOn(marketplace)
        .filter(({id}) => favouritesOf(shop).has(String(id)))
        .map(({id}) => ({vertical_group_id: id})),
    }),
    'POST /listings/vertical/mark-favorite/:id': ({shop, params}: SellerCall) =>
      void favouritesOf(shop).add(params.id),
    'DELETE /listings/vertical/delete-favorite/:id': ({shop, params}: SellerCall) =>
      void favouritesOf(shop).delete(params.id),

    'GET /listings/brand/recent': ({shop}: SellerCall) => ({
      recent_brands: distinct(listingsOf(shop).map(({product}) => product.brand)),
    }),
    'GET /listings/brand/suggestions': ({query: {searchText = ''}}: SellerCall) => ({
      brand_suggestions: distinct(
        products
          .map(({brand}) => brand)
          .filter(brand => brand.toLowerCase().includes(searchText.trim().toLowerCase())),
      ),
    }),
  },
};
