import dayjs from 'dayjs';
import {Refusal} from '../../api';
import {type Area, File, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {pageOf} from '../../paging';
import {picture} from '../../pictures';
import {sheet} from '../../sheet';
import {workbook} from '../../workbook';
import {
  type Claim,
  claimFor,
  claimsOf,
  claimWith,
  fileClaim,
  statusOf,
  unclaimedLinesOf,
} from './claims';
import {claimConfig, issueTypes, productTypes} from './form';
import {type Incident, incidentReply, write} from './incidents';
import {claimReply, lineReply} from './records';
import {type ReturnLine, returnLinesOf} from './returnLines';
import {schema} from './schema';

interface Page {
  pagination: {starting_page: number | string; page_size: number | string};
}

interface NewClaim {
  order_item_id: string;
  description: string;
  attachments: {path: string; name: string}[];
}

interface Reply {
  incident_id: string;
  thread: {text: string; createdBy: string};
  attachments: {fileName: string; fileUploadUrl: string}[];
}

/** A claim of the marketplace's own counts by its source alone. */
const isIn = (claim: Claim, bucket?: string) =>
  claim.source ? claim.source === bucket : !bucket || statusOf(claim) === bucket;

const hasId = (shop: Shop, line: ReturnLine, id: string) => {
  const claim = claimFor(shop, line);
  return [line.itemId, line.orderId, claim?.id, claim?.incident.reference].includes(id.trim());
};

function incidentWith(shop: Shop, reference: string): Incident {
  const incidents = claimsOf(shop).flatMap(({incident, parent}) => [incident, parent ?? incident]);
  const found = incidents.find(incident => incident.reference === reference);
  if (!found) throw new Refusal(404, {message: `There is no incident ${reference}`});
  return found;
}

const fileOf = (name: string) => {
  if (!name.endsWith('.pdf')) return picture('parcel.png');
  const page = sheet(420, 300);
  page.write('How to take photos of a parcel', 24, 48, {size: 16, isBold: true});
  page.write('1. All six sides, in daylight.   2. The label, to be read.', 24, 84);
  return page.print();
};

/** How the marketplace looks at those who claim much, by account. */
const risks: Record<string, string> = {smart: 'WARNING_1', payout: 'TVG_DISABLE'};

/** Claims for what came back broken, or not at all. */
export const claims: Area = {
  schema,
  sellerRoutes: {
    'POST /napi/payments-rest/uploadTvgClaimFile': ({headers}) => ({
      url: `https://files.orvanta.test/attachments/${Date.now()}/${headers.uploadfilename}`,
    }),
    'GET /napi/payments-rest/downloadClaimReport': ({shop}) =>
      new File(
        'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
        workbook([
          ['Claim', 'Order item', 'SKU', 'Status', 'Amount'],
          ...claimsOf(shop).map(claim => [
            claim.id,
            claim.line.itemId,
            claim.line.listing.skuId,
            statusOf(claim),
            String(claim.amount),
          ]),
        ]),
      ),
    'GET /napi/case-manager/get-attachment': ({query}) => fileOf(query.filename),
    'GET /support/issues/TVG:number/attachments/:id/fileName/:name': ({params}) =>
      fileOf(params.name),
  },

  rootFields: {
    getTvgConfig: () => claimConfig,

    getClaimCounts(_args: object, {shop}: SellerCall) {
      const all = claimsOf(shop);
      const own = all.filter(({source}) => !source);
      const count = (bucket: string) => all.filter(claim => isIn(claim, bucket)).length;
      return {
        seller_claims: {
          total: own.length,
          state_counts: [...new Set(own.map(statusOf))].map(state => ({
            state,
            count: count(state),
          })),
        },
        auto_processed_claims: [...new Set(all.flatMap(({source}) => source ?? []))].map(
          source => ({source, count: count(source)}),
        ),
      };
    },

    payments_getRiskProfileData: (_args: object, {shop}: SellerCall) => ({
      risk_profile: risks[shop.seller.accountName],
      date: dayjs().subtract(4, 'day').toISOString(),
    }),

    getTvgClaims({filter, pagination}: Page & {filter?: {status?: string}}, call: SellerCall) {
      const bucket = claimsOf(call.shop).filter(claim => isIn(claim, filter?.status));
      const {rows, hasMore} = pageOf(bucket, pagination.starting_page, pagination.page_size);
      return {has_more: hasMore, claims: rows.map(claim => claimReply(claim, call))};
    },

    getOrderSearch: ({query}: {query: string}, call: SellerCall) => ({
      has_more: false,
      return_item_list: returnLinesOf(call.shop)
        .filter(line => hasId(call.shop, line, query))
        .map(line => lineReply(line, call)),
    }),

    getOrdersByFilter({pagination}: Page, call: SellerCall) {
      const offered = unclaimedLinesOf(call.shop);
      const {rows, hasMore} = pageOf(offered, pagination.starting_page, pagination.page_size);
      return {has_more: hasMore, return_item_list: rows.map(line => lineReply(line, call))};
    },

    getProductTypes: () => ({product_type: productTypes}),
    getIssueTypes: () => issueTypes,

    createClaim: ({order_item_id, description, attachments}: NewClaim, {shop}: SellerCall) =>
      fileClaim(
        shop,
        order_item_id,
        description,
        attachments.map(({name}) => name),
      ),

    getClaimDetails: ({claim_id}: {claim_id: string}, call: SellerCall) =>
      claimReply(claimWith(call.shop, claim_id), call),

    getClaimConversation(
      query: {incident_id: string; parent_incident_id?: string | null},
      {shop}: SellerCall,
    ) {
      const {incident_id, parent_incident_id} = query;
      return {
        parentThread: parent_incident_id && incidentReply(incidentWith(shop, parent_incident_id)),
        incidentThread: incidentReply(incidentWith(shop, incident_id)),
      };
    },

    updateTvgClaimConversation({incident_id, thread, attachments}: Reply, {shop}: SellerCall) {
      const names = attachments.map(({fileName}) => fileName);
      write(incidentWith(shop, incident_id), thread.createdBy, thread.text, names, dayjs());
      const claim = claimsOf(shop).find(({incident}) => incident.reference === incident_id);
      if (claim && statusOf(claim) === 'SELLER_PENDING') {
        claim.history.push({status: 'PROCESSING', at: dayjs()});
      }
      return {status: 'updated'};
    },
  },
};
