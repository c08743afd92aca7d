type Entries = Record<string, string>;

let mockPhone: Record<string, Entries>;
let mockFits: (key: string) => boolean;

jest.mock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => id in mockPhone,
  createMMKV: ({ id }: { id: string }) => {
    mockPhone[id] ??= {};
    return {
      getString: (key: string) => mockPhone[id][key],
      getAllKeys: () => Object.keys(mockPhone[id]),
      remove: (key: string) => delete mockPhone[id][key],
      clearAll: () => {
        mockPhone[id] = {};
      },
      set: (key: string, value: string) => {
        if (!mockFits(key)) throw new Error('The phone is full');
        mockPhone[id][key] = value;
      },
    };
  },
}));

/** A cold process: only what is stored is still there. */
function startApp(fits: typeof mockFits): string {
  mockFits = fits;
  let brandKey = '';
  jest.isolateModules(() => {
    brandKey = require('./CurrentBrand').CurrentBrand.brandKey;
  });
  return brandKey;
}

const olderChoice: Entries = { cardID: '"summit"', clientNames: '[{"brandId":"summit"}]', privateSiteName: '"summit"' };

it.each([
  ['nothing', () => false, {}],
  ['nothing at first, and only a site name later', () => false, { privateSiteName: '"peak"', clientNames: '[]' }],
  ['all but the cards', (key: string) => key !== 'clientNames', {}],
  ['all but the brand’s new name', (key: string) => key !== 'brand', {}],
])('goes on with the cards of an earlier release after a start that could store %s', (_case, fits, later) => {
  mockPhone = { brandnamesbox: { ...olderChoice } };
  expect(startApp(fits)).toBe('summit');
  Object.assign(mockPhone.brand, later);

  expect(startApp(() => true)).toBe('summit');

  const { clientNames, privateSiteName } = { ...olderChoice, ...later, clientNames: olderChoice.clientNames };
  expect(mockPhone).toEqual({ brand: { brand: '"summit"', clientNames, privateSiteName }, brandnamesbox: {} });
});

it('leaves them alone once others were chosen', () => {
  const chosen = { brand: '"harborhome"', clientNames: '[{"brandId":"harborhome"}]' };
  mockPhone = { brand: { ...chosen }, brandnamesbox: { ...olderChoice } };

  expect(startApp(() => true)).toBe('harborhome');

  expect(mockPhone).toEqual({ brand: chosen, brandnamesbox: olderChoice });
});
