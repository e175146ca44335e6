import {act, cleanup, screen} from '@testing-library/react-native';
import axios, {type AxiosAdapter, type AxiosResponse} from 'axios';
import {crashReports} from '@/platform/firebase';
import {rootRoutes, type RootRoute, type RootRouteRow} from '@/routes';
import {graphQLClient} from '@/runtime/graphql';
import {updateDCSConfig} from '@/runtime/remote';
import {isRecord} from '@/runtime/util';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {tabScreens} from './screens';

/** What leads to a record, for the screens that show one. */
const parameters: Record<string, object | undefined> = {
  BrandApprovalDetail: {id: 'BA-10455'},
  BuyerQnsDetail: {osn: 'LNB3ERT5FO14', status: 'ASSIGNED'},
  Draft: {mode: 'EDIT', id: 'DRS11001'},
  EditListing: {listingID: 'LSTLNB3ERT5FO14S1', formType: 'PRICING'},
  InvoiceDetails: {shipmentID: 'SH7001'},
  ListingDetails: {listingID: 'LSTLNB3ERT5FO14S1', osn: 'LNB3ERT5FO14', vertical: 'lunch_box'},
  MetricDetails: {widget: 'SALES'},
  OSNDetails: {osn: 'LNB3ERT5FO14'},
  OSNSearch: {vertical: 'lunch_box', searchTerm: 'lunch'},
  OrderDetails: {shipmentID: 'SH7001'},
  OrderTrack: {trackingID: 'TRK98012'},
  PLAAdGroupDetails: {campaignId: 'CMP1001', adGroupId: 'CMP1001-1'},
  PLACampaignDetails: {campaignId: 'CMP1001'},
  PLACreateCampaign: {campaignId: 'CMP1001'},
  PLASelectListings: {onSubmit() {}},
  PromotionDetail: {offerId: 'nb:mp:1a30c5'},
  RewardsDetail: {rewardId: 'RWD20410'},
  SettlementCalculator: {listingID: 'LSTLNB3ERT5FO14S1'},
  SettlementCalculatorForm: {osn: 'LNB3ERT5FO14'},
  StartSelling: {osn: 'LNB3ERT5FO14'},
  SupportSelectSubIssue: {issue: {id: 'PAYMENTS'}},
  SupportTicketDetails: {ticket: {issueId: 'IN1'}},
  SupportTicketFeedback: {props: {issueId: 'IN1', questionnaireId: 'Q1'}},
  SupportTicketList: {status: 'OPEN'},
  TVGTicketDetails: {claimId: 'CLM2612260115'},
  TVGValidation: {returnDetails: {order_item_id: 'OI43091566281'}},
  VerticalApproval: {verticalName: 'lunch_box'},
};

/** They show what the screen before hands over, and without it lead back there. */
const handedOver = new Set(
  ['PLAAdGroupListingDetails', 'PLACampaignSpendDetails', 'PLAReviewSelectedListings'].concat(
    ['PLATransactionDetails', 'PLAWalletTopupPG', 'PriceRecoDetails', 'RecoDetails'],
    ['ReturnDetails', 'SmartOrderDetails', 'SupportTicketDraft', 'TVGDraft'],
    ['TVGImagePreview', 'UpdateStock'],
  ),
);

/** Areas that other sellers have. */
const accounts: Partial<Record<RootRoute, string>> = {SmartOrders: 'smart', Support: 'drawer'};

const rows: readonly RootRouteRow[] = rootRoutes;
const screens = rows
  .filter(({when}) => when !== 'development')
  .flatMap(({name, area}) =>
    Object.keys(area?.screens ?? {[name]: true}).map(target => ({
      route: name as RootRoute,
      target,
      params: area && {screen: target, params: parameters[target]},
    })),
  )
  .filter(({target}) => !handedOver.has(target));

const largest = (numbers: number[]) => Math.max(0, ...numbers);

/** How many turns `without` needs to leave out each field once. */
function turnsOf(value: unknown): number {
  if (Array.isArray(value)) return Math.ceil(largest(value.map(turnsOf)) / value.length) || 0;
  if (!isRecord(value)) return 0;
  const fields = Object.values(value);
  return fields.length + largest(fields.map(turnsOf));
}

/**
 * The answer with a field null, at each turn another one: first those of the record itself, then those
 * within all its fields at once. Of a list's rows each lacks a field of its own. `names` hears which.
 */
function without(value: unknown, turn: number, names: string[]): unknown {
  if (Array.isArray(value)) {
    return value.map((item, index) => without(item, turn * value.length + index, names));
  }
  if (!isRecord(value)) return value;
  const fields = Object.entries(value);
  if (turn >= fields.length) {
    const within = (field: unknown) => without(field, turn - fields.length, names);
    return Object.fromEntries(fields.map(([name, field]) => [name, within(field)]));
  }
  const [name] = fields[turn];
  names.push(name);
  return {...value, [name]: null};
}

interface Answer {
  reply: AxiosResponse;
  /** Answers of one round were asked for together: none of them depends on another. */
  round: number;
}

/** Draws one screen again and again, the first time with whole answers. */
async function openPlace({route, params}: (typeof screens)[number]) {
  await openMarketplace(accounts[route] ?? 'demo');
  await updateDCSConfig();
  const marketplace = axios.defaults.adapter as AxiosAdapter;
  const answers = new Map<string, Answer>();
  let round = 0;
  let waiting = 0;
  let change = (answer: Answer): unknown => answer.reply.data;
  axios.defaults.adapter = async config => {
    const key = JSON.stringify([config.url, config.params, config.data]);
    const asked = round;
    waiting++;
    try {
      const answer = answers.get(key) ?? {reply: await marketplace(config), round: asked};
      answers.set(key, answer);
      return {...answer.reply, data: change(answer)};
    } finally {
      waiting--;
    }
  };

  const moment = () => act(() => new Promise(resolve => setImmediate(resolve)));
  return {
    answers,
    async draw(changed = change) {
      change = changed;
      round = 0;
      await graphQLClient.clearStore();
      renderFeature(route, tabScreens[route], params);
      do {
        await moment();
        round++;
      } while (waiting > 0);
      await moment();
      const isDrawn = !!screen.toJSON() && !screen.queryByText('This page could not be shown.');
      cleanup();
      return isDrawn;
    },
  };
}

test.each(screens)('$target stands, whatever an answer leaves out', async place => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(crashReports, 'recordError').mockClear();
  const {answers, draw} = await openPlace(place);
  expect(await draw()).toBe(true);

  const failures: string[] = [];
  const whole = [...answers.values()];
  for (const round of new Set(whole.map(answer => answer.round))) {
    const together = whole.filter(answer => answer.round === round);
    const turns = Math.max(...together.map(({reply}) => turnsOf(reply.data)));
    for (let turn = 0; turn < turns; turn++) {
      const names: string[] = [];
      const isDrawn = await draw(answer =>
        answer.round === round ? without(answer.reply.data, turn, names) : answer.reply.data,
      );
      if (!isDrawn) failures.push(`${report.mock.lastCall?.[0]}: one of ${names.join(', ')}`);
    }
  }
  expect(failures).toEqual([]);
});
