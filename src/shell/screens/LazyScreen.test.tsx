/*
 * Checks that LazyScreen tries again by itself after a failed fetch: the loader rejects once, then
 * gives a component.
 */
import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import {renderFeature} from '@test/renderFeature';
import type * as FakeNetwork from '@/platform/__mocks__/network';
import {LazyScreen} from './LazyScreen';

const {bringNetworkBack} = jest.requireMock<typeof FakeNetwork>('@/platform/network');

test('a screen whose code could not be fetched opens once there is a network again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('No network'));
  load.mockResolvedValue({default: () => <Text>Here it is</Text>});
  renderFeature('Growth', () => <LazyScreen load={load} />);
  await screen.findByText('RETRY');
  // RETRY is not pressed: the return of the network alone must start the second attempt.
  act(bringNetworkBack);
  await screen.findByText('Here it is');
});
