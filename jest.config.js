process.loadEnvFile('config/local.env');

export default {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Jest would take the icons' modules with the ending .mjs, which it can't load.
    '^lucide-react-native/icons/(.*)$':
      '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  setupFiles: ['<rootDir>/jest.setup.js'],
  // These packages ship as modules only, which jest can't load untranslated.
  transformIgnorePatterns: [
    '/node_modules/(?!(@noble|@?expo|@?react-native|@?react-navigation|standard-navigation))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
