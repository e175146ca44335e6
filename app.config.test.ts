import type {ExpoConfig} from 'expo/config';
import ownConfig from './app.config';

const ownEnvironment = process.env;
afterEach(() => (process.env = ownEnvironment));

/** What a build of that edition is made of, with each of its addresses and keys set to `setting`. */
function configOf(
  edition: string | undefined,
  setting: string,
  more: Record<string, string> = {},
): ExpoConfig {
  const names = Object.keys(ownConfig.extra ?? {});
  const settings = Object.fromEntries(names.map(name => [name, setting]));
  process.env = {...ownEnvironment, ...settings, ...more, APP_EDITION: edition};
  let config = ownConfig;
  jest.isolateModules(() => (config = jest.requireActual('./app.config').default));
  return config;
}

test.each([
  ['dev', 'http://stage.test', true],
  ['dev', 'https://stage.test', false],
  ['zep', 'http://preprod.test', true],
  ['release', 'http://preprod.test', false],
])('a %s build with addresses like %s may speak plain HTTP: %s', (edition, address, isAllowed) => {
  const {ios, plugins = []} = configOf(edition, address);
  expect(ios?.infoPlist?.NSAppTransportSecurity.NSAllowsArbitraryLoads).toBe(isAllowed);
  const buildProperties = plugins.find(([name]) => name === 'expo-build-properties');
  expect(buildProperties?.[1]).toMatchObject({android: {usesCleartextTraffic: isAllowed}});
});

test('sellers get a build that names no server but theirs', () => {
  const servers = ({extra = {}}: ExpoConfig) =>
    Object.keys(extra).filter(name => name.startsWith('ENDPOINT_'));
  expect(servers(configOf('release', 'x'))).toEqual(['ENDPOINT_RELEASE']);
  expect(servers(configOf('zep', 'x'))).toContain('ENDPOINT_PREPROD');
});

test('a release build refuses to go on without its edition, or with Firebase for one phone', () => {
  const NODE_ENV = 'production';
  expect(() => configOf(undefined, 'x', {NODE_ENV})).toThrow('APP_EDITION');
  expect(configOf('release', 'x', {NODE_ENV}).extra).toMatchObject({PRODUCTION: true});
  const GOOGLE_SERVICES_ANDROID = 'google-services.json';
  expect(() => configOf('release', 'x', {GOOGLE_SERVICES_ANDROID})).toThrow('GOOGLE_SERVICES_IOS');
});

test('updates over the air come from the address that is set, and only signed ones', () => {
  const UPDATES_URL = 'https://updates.test';
  expect(configOf('release', 'x').updates).toEqual({enabled: false});
  expect(() => configOf('release', 'x', {UPDATES_URL})).toThrow('UPDATES_CERTIFICATE');
  const settings = {UPDATES_URL, UPDATES_RUNTIME_VERSION: '21', UPDATES_CERTIFICATE: 'key.pem'};
  expect(configOf('release', 'x', settings)).toMatchObject({
    runtimeVersion: '21',
    updates: {url: UPDATES_URL, codeSigningCertificate: 'key.pem'},
  });
});
