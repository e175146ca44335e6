import dayjs from 'dayjs';
import {staticHost} from '../../addresses';
import {Refusal} from '../../api';
import {type Area, type SellerCall} from '../../area';
import {remember, type Shop} from '../../market';
import {listingsOf, listingWith, stockOf} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {
  type Campaign,
  campaignsOf,
  campaignWith,
  groupsOf,
  newAdGroup,
  newCampaign,
  placementCatalogue,
  type PlacementBid,
  pricesOf,
} from './campaigns';
import {editableOf} from './follow';

interface CampaignBody {
  campaignInfo: {
    name: string;
    costModel: Campaign['costModel'];
    budget: number;
    budgetType: Campaign['budgetType'];
    pacing: Campaign['pacing'];
    startDate?: string;
    endDate?: string;
  };
  adGroups?: {
    id?: string;
    name: string;
    commodityId: string;
    budget?: number | null;
    cost?: number | null;
    excludedKeyword?: string[] | null;
    listingRequests: {listingId: string}[];
    costVariation?: {placements?: PlacementBid[] | null} | null;
  }[];
}

/** Moments are kept to the second. */
const readMoment = (sent: string) => dayjs(sent).startOf('second');

/** Lays what was sent over the campaign. What the seller has paused stays paused. */
function save(campaign: Campaign, {campaignInfo, adGroups = []}: CampaignBody, shop: Shop) {
  const {startDate, endDate, ...info} = campaignInfo;
  if (!info.name.trim()) throw new Refusal(400, {message: 'A campaign needs a name'});
  if (typeof info.budget !== 'number') {
    throw new Refusal(400, {message: 'A campaign needs a budget'});
  }
  Object.assign(campaign, {
    name: info.name.trim(),
    costModel: info.costModel,
    budget: info.budget,
    budgetType: info.budgetType,
    pacing: info.pacing,
    start: startDate ? readMoment(startDate) : campaign.start,
    end: endDate ? readMoment(endDate) : null,
  });
  campaign.adGroups = adGroups.map(sent => {
    const before = campaign.adGroups.find(({id}) => id === sent.id);
    const listings = sent.listingRequests.map(({listingId}) => listingWith(shop, listingId));
    const fresh = newAdGroup({name: sent.name, commodityId: sent.commodityId, listings});
    return {
      ...fresh,
      id: before?.id ?? fresh.id,
      status: before?.status ?? fresh.status,
      budget: sent.budget ?? null,
      cost: sent.cost ?? fresh.cost,
      excludeKeywords: sent.excludedKeyword ?? [],
      placements: sent.costVariation?.placements ?? [],
      listings: fresh.listings.map(
        row => before?.listings.find(({listing}) => listing === row.listing) ?? row,
      ),
    };
  });
  return editableOf(campaign, shop);
}

/** The terms of advertising are accepted once. */
const termsOf = remember((_: Shop) => ({accepted: false}));

/** What a seller makes and changes campaigns with. */
export const wizard: Area = {
  sellerRoutes: {
    'GET /pla/tnc/accept': ({shop, origin}) => ({
      ...termsOf(shop),
      tnc: `${staticHost(origin)}/advertising-terms.html`,
    }),
    'POST /pla/tnc/accept': ({shop}) => {
      termsOf(shop).accepted = true;
      return {success: true};
    },
    'GET /pla/placements': () => ({placements: placementCatalogue}),
    'POST /pla/adGroups/pricing': ({body}: SellerCall<{commodityIds: string[]}>) => ({
      adGroupPriceList: body.commodityIds.map(pricesOf),
    }),
    'POST /pla/campaigns/group/listings': ({shop, body, query}: SellerCall<string[]>) => {
      const chosen = listingsOf(shop).filter(({id}) => body.includes(id));
      const known = query.campaignId ? campaignWith(shop, query.campaignId).adGroups : [];
      return {
        totalCount: body.length,
        groupedCount: chosen.length,
        unGroupedCount: body.length - chosen.length,
        unGroupedListings: [],
        // What the campaign calls a kind of product already goes on being called so.
        groups: groupsOf(shop, chosen).map(({listings, commodityId, name}) => {
          const group = known.find(one => one.commodityId === commodityId);
          return {
            commodityId,
            id: group?.id,
            name: group?.name ?? name,
            listingIds: listings.map(({id}) => id),
          };
        }),
      };
    },
    'POST /pla/listings/search': ({shop, body, origin}: SellerCall<{listingIds: string[]}>) => ({
      listings: listingsOf(shop)
        .filter(({id}) => body.listingIds.includes(id))
        .map(listing => ({
          id: listing.id,
          title: listing.product.title,
          skuId: listing.skuId,
          vertical: listing.product.vertical,
          status: listing.status,
          serviceProfile: 'Seller',
          stock: stockOf(listing),
          sellingPrice: listing.price,
          image: pictureAddress(listing.product, origin),
        })),
    }),
    'GET /pla/campaigns/marrowin/:id': ({shop, params}) =>
      editableOf(campaignWith(shop, params.id), shop),
    'POST /pla/campaigns/create': ({shop, body}: SellerCall<CampaignBody>) => {
      const campaign = newCampaign();
      const saved = save(campaign, body, shop);
      campaignsOf(shop).unshift(campaign);
      return saved;
    },
    'PUT /pla/campaigns/update/:id': ({shop, params, body}: SellerCall<CampaignBody>) =>
      save(campaignWith(shop, params.id), body, shop),
  },
};
