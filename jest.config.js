// Tests talk to the sandbox, as journeys and `npm start` do.
process.env.EXPO_PUBLIC_API_ENVIRONMENT = 'sandbox';
process.env.EXPO_PUBLIC_CONTENT_ENVIRONMENT = 'sandbox';

const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset');
const [first, ...others] = transformIgnorePatterns;
const scripts = '\\.[jt]sx?$';
const [babel, options] = transform[scripts];
// Jest cannot load parts later on by itself.
const plugins = ['@babel/plugin-transform-dynamic-import'];
const translated = changes => [babel, { ...options, plugins, ...changes }];

module.exports = {
  preset: 'jest-expo',
  // The first test of a file waits until everything that it draws is translated, on a busy machine for long.
  testTimeout: 20_000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  setupFiles: ['@shopify/flash-list/jestSetup', '<rootDir>/jest.setup.js'],
  dependencyExtractor: '<rootDir>/scripts/testDependencies.mjs',
  transform: {
    // Or a test that needs one thing of it would load every page.
    'src/later\\.ts$': translated({ presets: options.presets.map(preset => [preset, { lazyImports: true }]) }),
    ...transform,
    [scripts]: translated(),
  },
  // These, too, ship ES modules that jest must translate.
  transformIgnorePatterns: [first.replace('(?!(', '(?!(mobx|@shopify|yoga-layout|'), ...others],
};
