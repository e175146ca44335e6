// Tests run what sellers run: no developer's log, no debug menu.
process.env.APP_EDITION = 'demo';

if (typeof window !== 'undefined' && !window.matchMedia) {
  // jsdom has none, and the animation library asks for reduced motion while it loads.
  window.matchMedia = (media: string) =>
    ({media, matches: false, addEventListener() {}, removeEventListener() {}}) as never;
}

// The phone and the vendors: a test runs on the fakes beside each module of the platform.
jest.mock('@/platform/buildValues');
jest.mock('@/platform/secureStore');
jest.mock('@/platform/asyncStore');
jest.mock('@/platform/device');
jest.mock('@/platform/background');
jest.mock('@/platform/firebase');
jest.mock('@/platform/mixpanel');
jest.mock('@/platform/moengage');
jest.mock('@/platform/notifications');
jest.mock('@/platform/network');
jest.mock('@/platform/pause');
jest.mock('@/platform/linkOpener');
jest.mock('@/platform/files');
jest.mock('@/platform/uploads');
jest.mock('@/platform/share');
jest.mock('@/platform/speech');
jest.mock('@/platform/clipboard');
jest.mock('@/platform/settings');
jest.mock('@/platform/WebView');
jest.mock('@/platform/cookies');
jest.mock('@/platform/cameraPermission');
jest.mock('@/platform/BarcodeCamera');
jest.mock('@/platform/PhotoCamera');
jest.mock('@/platform/photoPicker');
jest.mock('@/platform/pickedFiles');
jest.mock('@/platform/pictureEditor');
jest.mock('@/platform/pictureFolder');

// The phone shows it above the app: a test asks what was told.
jest.mock('@/ui/overlays/toast', () => ({showToast: jest.fn()}));
