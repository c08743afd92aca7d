import hosts from '../src/core/environment/hosts.json';

/** A store brand whose cards the bank issues. */
export interface Brand {
  id: string;
  /** By this name the bank's servers know the accounts of its cards, if not by `id`. */
  client?: string;
  name: string;
  cards: string[];
  color: string;
  phone: string;
  /** The brand's cardholders can use this app; others have to go to the web site. */
  isInApp: boolean;
}

const store = (name: string, color: string, more: Partial<Brand> = {}): Brand => ({
  id: name.toLowerCase().replaceAll(' ', ''),
  name,
  cards: [`${name} Credit Card`],
  color,
  phone: '1-800-555-0199',
  isInApp: true,
  ...more,
});

/** Its cards pay everywhere; those of all others only in their stores. */
export const isCoBrand = (id?: string) => id === 'tesselcashback';

const words = (text: string) => text.trim().split(/\s+/);

/** Those that people and tests know by name. */
const wellKnown = [
  store('Tessel Cashback', '#1C8195', { phone: '1-800-555-5555' }),
  store('Tessel Rewards', '#5B3A8E', { phone: '1-800-555-0151' }),
  store('Harbor Home', '#17365D', {
    client: 'harborhomecredit',
    cards: ['Harbor Home Credit Card', 'Harbor Home Plus Credit Card'],
    phone: '1-800-555-0160',
  }),
  store('Lakeside Outfitters', '#2F6B3A', { id: 'lakeside', phone: '1-800-555-0173' }),
  store('Summit Sports', '#A13D2D', { id: 'summit', phone: '1-800-555-0186' }),
  store('Yonder Travel', '#0B5C7A', { isInApp: false }),
];

// No names with Q or X: the alphabet beside the cards has to skip them.
const firstNames = words(`
  Acorn Alder Amber Anchor Apricot Arbor Aspen Aurora Autumn Bayview Beacon Birch Bluebird Bramble Breeze Brook
  Cactus Canyon Cedar Chestnut Clover Coastal Copper Coral Cobble Crane Daisy Dandelion Dawn Delta Dewdrop Dogwood
  Dune Eagle Eastgate Ebony Echo Elder Elm Ember Evergreen Fable Falcon Fern Fieldstone Fig Finch Forest Fox Gable
  Garden Garnet Ginger Glacier Golden Granite Grove Hazel Heather Heron Hickory Hillside Holly Honey Iris Iron
  Island Ivory Ivy Jade Jasmine Jasper Jetty Juniper Kestrel Keystone Kindle Kite Knoll Lantern Larch Laurel Lemon
  Lilac Linden Lotus Magnolia Maple Marble Meadow Midtown Mint Moss Mulberry Nectar Nest Noble Northwind Nutmeg Oak
  Oasis Ocean Olive Onyx Opal Orchard Osprey Pearl Pebble Pepper Pine Plum Poppy Prairie Raven Redwood Ridge
  River Robin Rosewood Saffron Sage Sandstone Sequoia Silver Spruce Starling Sunrise Teal Thistle Thyme Timber Topaz
  Tulip Twilight Umber Union Upland Uptown Valley Vanilla Velvet Verbena Violet Walnut Waterfall Wildflower Willow Wren
  Yarrow Yew Zenith Zephyr Zinnia`);

const trades = words('Apparel Books Kitchen Shoes Furniture Jewelers Toys Hardware Optics Cycles Music Pets Beauty');
const colors = words('#8A2F4B #1F5FA8 #3B6E22 #B3541E #4A3F8C #0F6F6A #99342F #5C4A21 #25406B #7A2E86 #A86A00');

/** Two stores for each name, in different trades. */
const manyStores = firstNames.flatMap((firstName, index) =>
  [index, index + 5].map((tradeIndex, position) => {
    const name = `${firstName} ${trades[tradeIndex % trades.length]}`;
    const number = index * 2 + position;
    return store(name, colors[number % colors.length], {
      cards: [`${name} Credit Card`, ...(number % 9 === 4 ? [`${name} Rewards Card`] : [])],
      isInApp: number % 25 !== 7,
    });
  }),
);

/** More than three hundred, in the order in which the bank lists them. */
export const brands: readonly Brand[] = [...wellKnown, ...manyStores].sort((a, b) => (a.id < b.id ? -1 : 1));

/** By either of the names by which the bank's servers know it. */
export const findBrand = (name = '') => brands.find(({ id, client }) => id === name || client === name);

/** Every card that the bank issues, with the path of its picture on the content server. */
export const cardsOf = (brand: Brand) =>
  brand.cards.map((name, index) => {
    const id = index === 0 ? brand.id : `${brand.id}-${index + 1}`;
    return {
      id,
      name,
      picture: `/dam/tesselmobile/cards/${id}.svg`,
      site: `https://${hosts.cardSites[0]}/ac/${brand.id}`,
    };
  });
