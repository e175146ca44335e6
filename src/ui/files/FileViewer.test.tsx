/*
 * Renders the viewer, presses its buttons against a fake disk and a fake server, and checks what
 * was stored, what the seller was told and which events were recorded. The setup before each test
 * empties the disk and both lists and fixes the clock, so that file names with a time in them can
 * be compared exactly. A test sets `server.answer` before it calls `press`, because the press
 * starts the request.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';
import type * as FakeFiles from '@/platform/__mocks__/files';
import {snackbar} from '../overlays/snackbar';
import {FileViewer} from './FileViewer';

jest.mock('@/platform/files', () => ({
  ...jest.requireActual('@/platform/__mocks__/files'),
  // Resolves at once and shows nothing: the seller's leaving and coming back are played through
  // `leaveApp`.
  openFile: async () => {},
}));
const {disk, reply, server} = jest.requireMock<typeof FakeFiles>('@/platform/files');

let told: string[];
let recorded: string[];
let leaveApp: (state: AppStateStatus) => void;

beforeEach(() => {
  disk.clear();
  told = [];
  recorded = [];
  // Months count from 0, so this is 5 March, 9:07:04, which a file name carries without padding as
  // `5_3_2026-9_7_4`.
  jest.setSystemTime(new Date(2026, 2, 5, 9, 7, 4));
  jest.spyOn(snackbar, 'show').mockImplementation(({text}) => void told.push(text));
  // Keeps the listener registered last, so `leaveApp` can be called only once a preview has got as
  // far as opening its file.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    leaveApp = listener;
    return {remove() {}};
  });
});

const press = async (button: string, file: {url: string; title?: string; ext?: string}) => {
  render(
    <FileViewer
      file={file}
      headers={{X_LOCATION_ID: 'LOC1'}}
      targetEv={{action: name => void recorded.push(name)}}
    />,
  );
  // Not its result: a look at a file ends when the seller is back.
  await act(async () => void fireEvent.press(screen.getByText(button)));
};

test('a document is saved under a safe name, shown, and its closing is noticed', async () => {
  server.answer = () => reply(200, '%PDF bill');
  await press('VIEW', {url: 'https://files.example/1', title: '../bills/May.pdf'});
  // Both slashes of the title have become dashes, so the name can't point out of the downloads
  // folder. The `_` before the date comes from a preview; a download puts `-` there.
  expect([...disk.keys()]).toEqual(['downloads/..-bills-May_5_3_2026-9_7_4.pdf']);
  await act(async () => {
    // `background` records the opening; `active` settles the pending preview, and the dismissal
    // follows from that.
    leaveApp('background');
    leaveApp('active');
  });
  expect(recorded).toEqual(['FILE_VIEWER_CLICK', 'FILE_VIEWER_OPEN', 'FILE_VIEWER_DISMISS']);
});

test('an error page is neither saved nor opened, and no token of an address shows', async () => {
  server.answer = () => reply(404, '<html>');
  // The signature has a dot of its own, which would pass for the start of an extension if the
  // query were not cut off first.
  const url = 'https://files.example/terms.pdf?signature=a.b#page';
  await press('VIEW', {url});
  expect(told).toEqual([
    "'terms.pdf' downloading...",
    'Something went wrong when viewing the file',
  ]);
  expect(recorded).toEqual(['FILE_VIEWER_CLICK', 'FILE_VIEWER_ERROR']);
  await press('DOWNLOAD', {url});
  expect(told.at(-1)).toBe('Failed to download terms.pdf. Please try after some time');
  expect(disk.size).toBe(0);
});

test.each(['VIEW', 'DOWNLOAD'])('%s asks with the headers that it is given', async button => {
  const answer = jest.fn((_url: string, _headers: object) => reply(200, 'picklist'));
  server.answer = answer;
  await press(button, {url: 'https://files.example/PL7', ext: '.pdf'});
  expect(answer.mock.calls[0][1]).toMatchObject({X_LOCATION_ID: 'LOC1'});
});

test('a download takes the extension that its address lacks', async () => {
  server.answer = () => reply(200, '%PDF labels');
  await press('DOWNLOAD', {url: 'https://files.example/PL7', ext: '.pdf'});
  expect([...disk.keys()]).toEqual(['downloads/PL7-5_3_2026-9_7_4.pdf']);
  expect(told.at(-1)).toBe("'PL7' has been downloaded successfully");
});
