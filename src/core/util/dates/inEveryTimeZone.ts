import { runInThisContext } from 'node:vm';

const timeZones = [
  'America/New_York',
  'Pacific/Honolulu',
  'America/Denver',
  'America/Los_Angeles',
  'Europe/Berlin',
  'Asia/Kolkata',
];

/** Runs the tests inside once for each place that the phone may be set to. Whatever shows dates is tested this way. */
export function inEveryTimeZone(tests: () => void) {
  // Only the outer process can change the zone; in a test file, `process` is a copy.
  const { env }: NodeJS.Process = runInThisContext('process');
  const own = env.TZ;
  describe.each(timeZones)('with the phone set to %s', zone => {
    beforeAll(() => {
      env.TZ = zone;
    });
    afterAll(() => {
      if (own === undefined) delete env.TZ;
      else env.TZ = own;
    });
    tests();
  });
}
