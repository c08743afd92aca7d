import { step } from './steps.mjs';

/** What can be told without building the app. */
export async function checkCode(jestOptions) {
  await Promise.all([
    step('types for phones', 'tsc --noEmit'),
    step('types for browsers', 'tsc --noEmit -p tsconfig.web.json'),
    // Of the formats with one line for each fault the only one that says why.
    step('lint', 'oxlint --type-aware --format=agent'),
    step('format and order of imports', 'biome check .'),
    step('code that nobody uses', 'knip'),
  ]);
  await step('unit tests', `jest ${jestOptions}`);
}
