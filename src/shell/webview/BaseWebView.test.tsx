/*
 * Draws BaseWebView over a spied platform WebView and calls the handlers it passes down, as a
 * loading page would. One test sorts addresses into pages, documents and links for other apps; the
 * other lets the caller's handlers throw.
 */
import {openOutside} from '@/platform/linkOpener';
import * as platform from '@/platform/WebView';
import {downloadFile} from '@/runtime/files';
import {renderFeature} from '@test/renderFeature';
import {BaseWebView, type BaseWebViewProps} from './BaseWebView';

// Only the download is replaced; the check of what counts as a document stays real and is tested
// along.
jest.mock('@/runtime/files', () => ({
  ...jest.requireActual('@/runtime/files'),
  downloadFile: jest.fn(async () => true),
}));
const WebView = jest.spyOn(platform, 'WebView');

function openPage(handlers: Partial<BaseWebViewProps> = {}) {
  renderFeature('SDWebview', () => <BaseWebView source={{uri: 'https://d.test'}} {...handlers} />);
  // These are the props of the latest drawing, with BaseWebView's own wrappers around the handlers
  // given here.
  return WebView.mock.lastCall![0];
}

test('a page keeps its pages; documents are saved, and links to other apps leave', () => {
  const {shouldLoad} = openPage();
  expect(shouldLoad?.('https://d.test/next')).toBe(true);
  expect(shouldLoad?.('https://d.test/bill.pdf')).toBe(false);
  expect(shouldLoad?.('tel:18001234')).toBe(false);
  const saved = jest.mocked(downloadFile).mock.calls.map(([address]) => address);
  expect(saved).toEqual(['https://d.test/bill.pdf']);
  expect(jest.mocked(openOutside).mock.calls).toEqual([['tel:18001234']]);
});

test('a handler that fails stops neither the page nor the app', () => {
  const fail = () => {
    throw new Error('not a page that I know');
  };
  const page = openPage({shouldLoad: fail, onLoadStart: fail, onLoadEnd: fail, onMessage: fail});
  // A `shouldLoad` that throws counts as yes: `safely` returns undefined, and `?? true` lets the
  // page load.
  expect(page.shouldLoad?.('https://d.test/next')).toBe(true);
  page.onLoadStart?.('https://d.test/next');
  page.onLoadEnd?.('https://d.test/next');
  page.onMessage?.({data: '{}'});
});
