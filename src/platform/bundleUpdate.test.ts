import * as Updates from 'expo-updates';
import {runningBundleUpdate} from './bundleUpdate';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  isEmbeddedLaunch: false,
  updateId: '0f1e2d3c-4b5a-6978-8796-a5b4c3d2e1f0',
  manifest: {},
}));

test.each([
  [{metadata: {label: 'v12'}}, 'v12'],
  [{metadata: {}}, '0f1e2d3c'],
  [{}, '0f1e2d3c'],
])('an update with the manifest %j is called %s', async (manifest, label) => {
  Object.assign(Updates, {manifest});
  expect(await runningBundleUpdate()).toMatchObject({label});
});
