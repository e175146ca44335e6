import {execFile} from 'node:child_process';
import {
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';
import {promisify} from 'node:util';
import {AndroidConfig} from 'expo/config-plugins';
import ownConfig from '../app.config';

// Neither an Android SDK nor Xcode is needed here: both projects are generated as for a build, and
// read. What only a compiler can tell stays open.

const run = promisify(execFile);

/** What a release takes from its environment, made up. */
const releaseSettings = {
  ...Object.fromEntries(Object.keys(ownConfig.extra ?? {}).map(name => [name, 'https://x.test'])),
  APP_SCHEME: 'ovsellerapp',
  ANDROID_APP_CODE: '210',
  MOENGAGE_DATA_CENTER: '1',
  GOOGLE_SERVICES_ANDROID: 'made-up.json',
  GOOGLE_SERVICES_IOS: 'made-up.plist',
};

/**
 * A project that shares all but the generated folders with ours, where a developer may need them. In `.expo` one
 * would read the pictures that another is still writing.
 */
async function generate(edition: string, settings: Record<string, string> = {}): Promise<string> {
  const project = mkdtempSync(join(tmpdir(), `stallwick-${edition}-`));
  for (const name of readdirSync('.')) {
    if (!['android', 'ios', 'dist', '.expo'].includes(name))
      symlinkSync(resolve(name), join(project, name));
  }
  writeFileSync(join(project, 'made-up.json'), '{}');
  writeFileSync(join(project, 'made-up.plist'), '<plist><dict/></plist>');
  const env = {...process.env, ...settings, APP_EDITION: edition, NODE_ENV: 'development'} as const;
  await run('npx', ['expo', 'prebuild', '--no-install'], {cwd: project, env});
  return project;
}

interface LinkedPackage {
  /** The name of its Gradle project. */
  name: string;
  sourceDir: string;
}

interface ExpoPackages {
  modules: {projects: (LinkedPackage & {publication?: object})[]}[];
  configuration?: {buildFromSource?: string[]};
}

interface OtherPackages<Linked> {
  dependencies: Record<string, {platforms: Linked}>;
}

async function askAutolinking<Answer>(
  question: string,
  platform = 'android',
  settings: Record<string, string> = {},
): Promise<Answer> {
  const options = ['expo-modules-autolinking', question, '--platform', platform, '--json'];
  const env = {...process.env, ...settings};
  return JSON.parse((await run('npx', options, {env})).stdout);
}

/** The packages that Gradle builds with the app; others come as finished libraries. */
async function findLinkedPackages(): Promise<LinkedPackage[]> {
  const [{modules, configuration}, {dependencies}] = await Promise.all([
    askAutolinking<ExpoPackages>('resolve'),
    askAutolinking<OtherPackages<{android: {sourceDir: string}}>>('react-native-config'),
  ]);
  const isBuilt = ({name, publication}: ExpoPackages['modules'][number]['projects'][number]) =>
    !publication || configuration?.buildFromSource?.includes(name);
  return [
    ...modules.flatMap(({projects}) => projects).filter(isBuilt),
    ...Object.entries(dependencies).map(([name, {platforms}]) => ({
      name: name.replace(/^@([^/]*)\//, '$1_'),
      sourceDir: platforms.android.sourceDir,
    })),
  ];
}

const projects: Record<string, string> = {};
let linkedPackages: LinkedPackage[];

beforeAll(async () => {
  [projects.demo, projects.release, linkedPackages] = await Promise.all([
    generate('demo'),
    generate('release', releaseSettings),
    findLinkedPackages(),
  ]);
}, 180_000);

afterAll(() => Object.values(projects).forEach(project => rmSync(project, {recursive: true})));

const read = (edition: string, file: string) => readFileSync(join(projects[edition], file), 'utf8');

const filesOf = ({sourceDir}: LinkedPackage, ending: RegExp) =>
  [sourceDir, join(sourceDir, 'src/main')]
    .filter(existsSync)
    .flatMap(place => readdirSync(place).map(name => join(place, name)))
    .filter(file => ending.test(file));

test('every Gradle project that a module of ours builds upon is there', () => {
  const scripts = readdirSync('modules').map(name => `modules/${name}/android/build.gradle`);
  const named = scripts.flatMap(script =>
    [...readFileSync(script, 'utf8').matchAll(/project\(':(.*)'\)/g)].map(([, name]) => name),
  );
  expect(named).not.toEqual([]);
  expect(linkedPackages.map(({name}) => name)).toEqual(expect.arrayContaining(named));
});

test("Xcode's build has the step of Crashlytics only where the file is that it reads", async () => {
  const countSteps = async (settings?: Record<string, string>) => {
    const {dependencies} = await askAutolinking<OtherPackages<{ios: {scriptPhases: object[]}}>>(
      'react-native-config',
      'ios',
      settings,
    );
    return dependencies['@react-native-firebase/crashlytics'].platforms.ios.scriptPhases.length;
  };
  expect(await countSteps()).toBe(0);
  expect(await countSteps(releaseSettings)).toBe(1);
});

/** By the version of Gradle that no longer knows it. */
const removedFromGradle: [version: number, name: RegExp][] = [
  [7, /^\s*(test|androidTest)?compile\s+['"(]/im],
  [9, /\bjcenter\(\)/],
  [9, /(^|\s|project\.)(java)?exec\s*\{/],
];

test('no linked package needs what the Gradle of the project has removed', () => {
  const [, version] = read('release', 'android/gradle/wrapper/gradle-wrapper.properties').match(
    /gradle-(\d+)/,
  )!;
  const removed = removedFromGradle.filter(([since]) => since <= Number(version));
  const outdated = linkedPackages
    .flatMap(linked => filesOf(linked, /\.gradle(\.kts)?$/))
    .filter(script => removed.some(([, name]) => name.test(readFileSync(script, 'utf8'))));
  expect(outdated).toEqual([]);
});

describe.each(['demo', 'release'])('the %s edition', edition => {
  const readManifest = () =>
    AndroidConfig.Manifest.readAndroidManifestAsync(
      join(projects[edition], 'android/app/src/main/AndroidManifest.xml'),
    );

  test('links all pods as static frameworks, Firebase among them', () => {
    const {'ios.useFrameworks': linkage} = JSON.parse(read(edition, 'ios/Podfile.properties.json'));
    expect(linkage).toBe('static');
    const [settings] = read(edition, 'ios/Podfile').split(/^target /m);
    expect(settings).toMatch(/^\$RNFirebaseDisableSPM = true$/m);
  });

  test('starts in a scene, as iPhones demand of all that is built with Xcode 27', () => {
    const [, sceneDelegate] = read(edition, 'ios/OrvantaStallwick/Info.plist').match(
      /<key>UISceneDelegateClassName<\/key>\s*<string>(\w+)<\/string>/,
    )!;
    expect(
      readFileSync('node_modules/expo/ios/AppDelegates/ExpoAppSceneDelegate.swift', 'utf8'),
    ).toContain(`@objc(${sceneDelegate})`);
    const appDelegate = read(edition, 'ios/OrvantaStallwick/AppDelegate.swift');
    expect(appDelegate).toContain('ExpoReactNativeFactoryProvider');
    expect(appDelegate).not.toContain('startReactNative');
  });

  test('lets no copy of what the app keeps leave an Android phone', async () => {
    const {$: attributes} = AndroidConfig.Manifest.getMainApplicationOrThrow(await readManifest());
    expect(attributes).toMatchObject({
      'android:allowBackup': 'false',
      'android:dataExtractionRules': '@xml/data_extraction_rules',
    });
    const rules = read(edition, 'android/app/src/main/res/xml/data_extraction_rules.xml');
    expect(rules).toMatch(/<device-transfer>\s*<exclude domain="root" path="." \/>/);
  });

  test('has one receiver of pushes, whatever its packages bring along', async () => {
    const {service = []} = AndroidConfig.Manifest.getMainApplicationOrThrow(await readManifest());
    const isRemoved = ({$}: (typeof service)[number]) => 'tools:node' in $;
    const removed = service.filter(isRemoved).map(({$}) => $['android:name']);
    const brought = linkedPackages
      .flatMap(linked => filesOf(linked, /AndroidManifest\w*\.xml$/))
      .flatMap(file => readFileSync(file, 'utf8').split('</service>'))
      .filter(part => part.includes('com.google.firebase.MESSAGING_EVENT'))
      .map(part => part.match(/<service[^>]*android:name="([^"]*)"/)![1]);
    expect(brought).toHaveLength(removed.length);
    brought.forEach(name => expect(removed).toContainEqual(expect.stringContaining(name)));
    expect(service.filter(one => !isRemoved(one)).map(({$}) => $['android:name'])).toEqual([
      'orvanta.pushreceiver.PushReceiver',
    ]);
  });

  test('forgets the link that has opened it, and takes up the next one', () => {
    const activity = read(
      edition,
      'android/app/src/main/java/test/orvanta/stallwick/MainActivity.kt',
    );
    expect(activity).toMatch(
      /savedInstanceState != null \|\| isFromHistory\) \{\s*intent = [^]*super\.onCreate\(/,
    );
    expect(activity).toMatch(/fun onNewIntent\([^]*setIntent\(intent\)\s*super\.onNewIntent/);
  });

  test('draws nothing above other apps, and its notifications in its own channel', async () => {
    const manifest = await readManifest();
    expect(manifest.manifest['uses-permission']).toContainEqual({
      $: {'android:name': 'android.permission.SYSTEM_ALERT_WINDOW', 'tools:node': 'remove'},
    });
    const name = 'com.google.firebase.messaging.default_notification_channel_id';
    const channel = AndroidConfig.Manifest.getMainApplicationMetaDataValue(manifest, name);
    expect(readFileSync('src/platform/notifications.ts', 'utf8')).toContain(
      `setNotificationChannelAsync('${channel}'`,
    );
  });

  test('gives camera and microphone to the pages of its dashboard alone', () => {
    const host = edition === 'release' ? 'x.test' : 'localhost';
    expect(read(edition, 'android/app/src/main/res/values/strings.xml')).toContain(
      `<string name="dashboard_host" translatable="false">${host}</string>`,
    );
    const [webView] = linkedPackages.filter(({name}) => name === 'react-native-webview');
    const client = 'src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';
    expect(readFileSync(join(webView.sourceDir, client), 'utf8')).toContain(
      'R.string.dashboard_host',
    );
  });
});

test('a release is signed with the key of its store, and speaks no plain HTTP', () => {
  const signing = /buildTypes \{[^]*release \{[^]*?signingConfig signingConfigs\.(\w+)/;
  expect(read('demo', 'android/app/build.gradle').match(signing)?.[1]).toBe('debug');
  expect(read('release', 'android/app/build.gradle').match(signing)?.[1]).toBe('release');
  expect(read('release', 'android/app/src/main/AndroidManifest.xml')).toContain(
    'android:usesCleartextTraffic="false"',
  );
  expect(read('release', 'ios/OrvantaStallwick/Info.plist')).toMatch(
    /<key>NSAllowsArbitraryLoads<\/key>\s*<false\/>/,
  );
});

test('a build with Firebase and MoEngage sets both up on both phones', () => {
  const gradle = read('release', 'android/app/build.gradle');
  expect(gradle).toContain("apply plugin: 'com.google.gms.google-services'");
  expect(gradle).toContain("apply plugin: 'com.google.firebase.crashlytics'");
  const start = read(
    'release',
    'android/app/src/main/java/test/orvanta/stallwick/MainApplication.kt',
  );
  expect(start).toMatch(/MoEInitializer[^]*configureNotificationMetaData[^]*notification_icon/);
  const icon = 'android/app/src/main/res/drawable-hdpi/notification_icon.png';
  expect(existsSync(join(projects.release, icon))).toBe(true);
  const delegate = read('release', 'ios/OrvantaStallwick/AppDelegate.swift');
  expect(delegate).toMatch(/MoEngageInitializer[^]*FirebaseApp\.configure\(\)/);
});
