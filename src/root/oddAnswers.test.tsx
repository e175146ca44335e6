import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react-native';
import axios, {type AxiosAdapter, type AxiosResponse} from 'axios';
import {crashReports} from '@/platform/firebase';
import {rootRows, type RootRoute} from '@/routes';
import {graphQLClient} from '@/runtime/graphql';
import {navigationRef} from '@/runtime/links';
import {updateDCSConfig} from '@/runtime/remote';
import {withoutSlips, withSlips} from '@/shell/navigation/functionsInParams';
import {leaveOut, turnsOf} from '@test/leaveOut';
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
  PLAReviewSelectedListings: {onSubmit() {}},
  PLASelectListings: {onSubmit() {}},
  PLAWalletTopupPG: {redirectUrl: 'https://bank.test', onEnd() {}},
  PromotionDetail: {offerId: 'nb:mp:1a30c5'},
  ResetPassword: {token: 'first'},
  RewardsDetail: {rewardId: 'RWD20410'},
  SettlementCalculator: {listingID: 'LSTLNB3ERT5FO14S1'},
  SettlementCalculatorForm: {osn: 'LNB3ERT5FO14'},
  StartSelling: {osn: 'LNB3ERT5FO14'},
  SupportTicketDetails: {ticket: {issueId: 'IN25120400'}},
  SupportTicketFeedback: {props: {issueId: 'IN25120400', questionnaireId: 'Q1'}},
  SupportTicketList: {status: 'OPEN'},
  TVGDraft: {returnDetails: {order_item_id: 'OI43100501'}},
  TVGImagePreview: {uri: 'file:///box.png'},
  TVGTicketDetails: {claimId: 'CLM2612260115'},
  TVGValidation: {returnDetails: {order_item_id: 'OI43091566281'}},
  VerticalApproval: {verticalName: 'lunch_box'},
};

/** Where a screen gets what it shows from another one: that one, and what is pressed there. */
const ways: Record<string, [from: string, ...pressed: (string | RegExp)[]] | undefined> = {
  FeeBreakup: ['TransactionsList', /^Transactions:/, 'Ads', /^For: /, 'Marketplace Fees'],
  PLAAdGroupDetails: ['PLACampaignList', 'Winter Bestsellers', 'Lunch box'],
  PLAAdGroupListingDetails: ['PLACampaignList', 'Winter Bestsellers', 'Lunch box', /Steel Lunch/],
  PLACampaignDetails: ['PLACampaignList', 'Winter Bestsellers'],
  PLACampaignSpendDetails: ['PLAWalletDetails', 'CAMPAIGN SPENDS', /^TXN/],
  PLACreateCampaign: ['PLACampaignList', 'Winter Bestsellers', 'EDIT'],
  PLAEditAdGroup: ['PLACampaignList', 'Republic Day Teaser', 'EDIT', 'ACCEPT', 'NEXT', /^Mobile,/],
  PLATransactionDetails: ['PLAWalletDetails', 'Topup - Net Banking'],
  RecoDetails: ['RecoList', 'Edit'],
  PriceRecoDetails: ['Zentiq', 'Edit'],
  ReturnDetails: ['ReturnsHome', /^Power Bank/],
  SmartOrderDetails: ['SmartOpenOrders', /^OD771/],
  SupportSelectSubIssue: ['SupportSelectIssue', 'Payments'],
  SupportTicketDraft: ['SupportSelectIssue', 'Payments', /payment/],
  TransactionDetail: ['TransactionsList', /^Transactions:/, 'Ads', /^For: /],
  TransactionDetailOrder: ['TransactionsList', /^OI\d+$/],
  UpdateStock: ['Zentiq', 'Stock filter', 'UPDATE'],
};

/** Areas that other sellers have. */
const accounts: Partial<Record<RootRoute, string>> = {SmartOrders: 'smart', Support: 'drawer'};

const places = rootRows
  .filter(({when}) => when !== 'development')
  .flatMap(({name, area}) =>
    Object.keys(area?.screens ?? {[name]: true}).map(target => ({
      route: name as RootRoute,
      target,
    })),
  );

type Place = (typeof places)[number];

const mayTakeLong = {timeout: 15_000};

const fail = (message: string): never => {
  throw new Error(message);
};

/** In a text that shows what is not there. Without the ids that stand in some, there would be no record. */
const nothingShown = /(?<!(ID|Code): )\b(null|undefined|NaN|Invalid date)\b/i;

interface Answer {
  reply: AxiosResponse;
  /** Answers of one round were asked for together: none of them depends on another. */
  round: number;
}

/** What the screen before hands over. */
async function followWay({route, target}: Place): Promise<object | undefined> {
  const [from, ...pressed] = ways[target] ?? [];
  if (!from) return parameters[target];
  renderFeature(route, tabScreens[route], {screen: from, params: parameters[from]});
  for (const name of pressed) {
    // The screen in front comes last.
    const find = () => [...screen.queryAllByLabelText(name), ...screen.queryAllByText(name)].at(-1);
    const button = await waitFor(() => find() ?? fail(`Nothing is called ${name}`), mayTakeLong);
    await act(async () => fireEvent.press(button));
  }
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(target));
  const given = withoutSlips(navigationRef.getCurrentRoute()?.params);
  cleanup();
  return given;
}

/** Draws one screen again and again, the first time with whole answers. */
async function openPlace(place: Place) {
  const {route, target} = place;
  await openMarketplace(accounts[route] ?? 'demo');
  await updateDCSConfig();
  const given = await followWay(place);
  const marketplace = axios.defaults.adapter as AxiosAdapter;
  const answers = new Map<string, Answer>();
  let round = 0;
  let waiting = 0;
  let change = ({reply}: Answer): unknown => reply.data;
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
      const params = given && withSlips(given);
      // An area hands them on to its screen.
      renderFeature(route, tabScreens[route], {...params, screen: target, params});
      do {
        await moment();
        round++;
      } while (waiting > 0);
      await moment();
      const isDrawn = !!screen.toJSON() && !screen.queryByText('This page could not be shown.');
      const [oddText] = screen.queryAllByText(nothingShown);
      cleanup();
      if (!isDrawn) return 'nothing to see';
      return oddText && [oddText.props.children].flat().join('');
    },
  };
}

test.each(places)('$target stands, whatever an answer leaves out', async place => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(crashReports, 'recordError');
  const {answers, draw} = await openPlace(place);
  expect(await draw()).toBeUndefined();

  const failures: string[] = [];
  const whole = [...answers.values()];
  for (const round of new Set(whole.map(answer => answer.round))) {
    const together = whole.filter(answer => answer.round === round);
    const turns = Math.max(...together.map(({reply}) => turnsOf(reply.data)));
    for (let turn = 0; turn < turns; turn++) {
      const names: string[] = [];
      report.mockClear();
      const fault = await draw(answer =>
        answer.round === round ? leaveOut(answer.reply.data, turn, names) : answer.reply.data,
      );
      // Also a piece that its own net has caught is one too many.
      const [[crash] = []] = report.mock.calls;
      if (crash ?? fault) failures.push(`${crash ?? fault}, without one of ${names.join(', ')}`);
    }
  }
  expect(failures).toEqual([]);
});
