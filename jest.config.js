process.loadEnvFile('config/local.env');

const shared = {
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Jest would take the icons' modules with the ending .mjs, which it can't load.
    '^lucide-react-native/icons/(.*)$':
      '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  // These packages ship as modules only, which jest can't load untranslated.
  transformIgnorePatterns: [
    '/node_modules/(?!(@noble|@?expo|@?react-native|@?react-navigation|standard-navigation))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};

const PHONE_TESTS = 'src/test/phones/';

/** @param {'android' | 'ios'} system */
const phone = (system) => ({
  ...shared,
  preset: `jest-expo/${system}`,
  testMatch: [`<rootDir>/${PHONE_TESTS}*.test.tsx`],
  setupFiles: [`<rootDir>/${PHONE_TESTS}stand-ins.ts`],
});

export default {
  // On a busy machine the first test of a file waits long for what it loads.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      preset: 'jest-expo/web',
      testPathIgnorePatterns: ['/node_modules/', PHONE_TESTS],
      setupFiles: ['<rootDir>/jest.setup.js'],
    },
    phone('android'),
    phone('ios'),
  ],
};
