// Tests talk to the sandbox, as journeys and `npm start` do.
process.env.EXPO_PUBLIC_API_ENVIRONMENT = 'sandbox';
process.env.EXPO_PUBLIC_CONTENT_ENVIRONMENT = 'sandbox';

const [first, ...others] = require('jest-expo/jest-preset').transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  setupFiles: ['@shopify/flash-list/jestSetup', '<rootDir>/jest.setup.js'],
  // These, too, ship ES modules that jest must translate.
  transformIgnorePatterns: [first.replace('(?!(', '(?!(mobx|@shopify|'), ...others],
};
