/*
 * Runs the hook inside a rendered feature with the platform's update module mocked, and follows
 * both outcomes: an update that is offered and one that is forced. What the hook did is read from
 * the calls to updateApp, the snackbar texts, the update store and the requests the marketplace
 * recorded.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AppState} from 'react-native';
import type * as FakeStore from '@/platform/__mocks__/appUpdate';
import {newerVersion, updateApp} from '@/platform/appUpdate';
import {openOutside} from '@/platform/linkOpener';
import {appUpdateStore} from '@/runtime/stores';
import {openMarketplace} from '@test/openMarketplace';
import {renderFeature} from '@test/renderFeature';
import {useInappUpdate} from '.';

jest.mock('@/platform/appUpdate');
/**
 * Fetched through requireMock because tellOfUpdate belongs to the mock's type; it lets a test play
 * the part of the platform reporting an event.
 */
const {tellOfUpdate} = jest.requireMock<typeof FakeStore>('@/platform/appUpdate');

function openApp() {
  renderFeature('Login', () => {
    useInappUpdate();
    return null;
  });
}

// The hook checks only while the app state is active, so this has to be set before anything
// renders.
AppState.currentState = 'active';
const nothingKnown = {isUpdateAvailable: false, isMandatory: false};
beforeEach(() => {
  // The store outlives each rendered app, so without this reset the flags of one test would reach
  // the next.
  act(() => appUpdateStore.setState(nothingKnown));
  jest.mocked(newerVersion).mockResolvedValue('220');
});

test('an update that can wait is offered; how it goes is told', async () => {
  await openMarketplace();
  openApp();
  fireEvent.press(await screen.findByText('Update'));
  expect(updateApp).toHaveBeenLastCalledWith(false);
  expect(appUpdateStore.getState()).toEqual({isUpdateAvailable: true, isMandatory: false});

  act(() => tellOfUpdate('update_failed'));
  expect(await screen.findByText('Update failed. Please update from playstore')).toBeOnTheScreen();
  expect(openOutside).toHaveBeenCalledWith(expect.stringContaining('hl=en_IN'));
});

test('an update that must be taken is left to the store', async () => {
  const marketplace = await openMarketplace();
  marketplace.next({path: '/device/immediate_update', body: {is_immediate: true}});
  openApp();
  await waitFor(() => expect(updateApp).toHaveBeenLastCalledWith(true));
  // The forced path returns before the store is written, so both flags keep their reset values.
  expect(appUpdateStore.getState()).toEqual(nothingKnown);
  const [{query}] = marketplace.calls.filter(({path}) => path.endsWith('immediate_update'));
  expect(query).toEqual({installedversion: '210', latestVersion: '220'});
});
