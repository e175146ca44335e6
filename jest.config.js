// Sellers live in India: there a day slips where code takes it from the world's time.
process.env.TZ = 'Asia/Kolkata';

const shared = {
  // Time passes where a test waits for something: no pause is real, and a busy machine changes nothing.
  fakeTimers: {enableGlobally: true, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']},
  setupFiles: ['<rootDir>/jest/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/jest/afterEnv.ts'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@test/(.*)$': '<rootDir>/jest/$1',
    '^react-native-worklets$': 'react-native-worklets/src/mock',
    // Its main file is a module; this one is not.
    '^(d3-[a-z-]+)$': '<rootDir>/node_modules/$1/dist/$1.min.js',
  },
  transform: {'\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js'},
  // Everything published as untranspiled or module-only JavaScript has to pass through Babel.
  transformIgnorePatterns: [
    'node_modules/(?!(jest-expo|react-native|@react-native|expo|@expo|@react-navigation|mixpanel-react-native|@noble|immer|yoga-layout))',
  ],
};

/** `name.test.ts(x)` runs as on an Android phone; `name.web.test.ts(x)` runs as in a browser. */
module.exports = {
  projects: [
    {
      ...shared,
      preset: 'jest-expo/android',
      displayName: 'phone',
      testMatch: ['**/*.test.ts?(x)'],
      testPathIgnorePatterns: ['/node_modules/', '\\.web\\.test\\.tsx?$'],
    },
    {
      ...shared,
      preset: 'jest-expo/web',
      displayName: 'browser',
      testMatch: ['**/*.web.test.ts?(x)'],
    },
  ],
};
