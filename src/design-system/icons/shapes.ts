/** A drawing on a grid of 24 x 24: lines of one width with round ends, and filled parts. */
export interface Drawing {
  lines: string;
  solid?: string;
}

const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

const box = (x: number, y: number, width: number, height: number, radius: number) =>
  `M${x + radius} ${y}h${width - 2 * radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}v${height - 2 * radius}` +
  `a${radius} ${radius} 0 0 1 ${-radius} ${radius}h${2 * radius - width}a${radius} ${radius} 0 0 1 ${-radius} ${-radius}` +
  `v${2 * radius - height}a${radius} ${radius} 0 0 1 ${radius} ${-radius}z`;

/** With round line ends a line of no length is a dot. */
const dot = (x: number, y: number) => `M${x} ${y}h.01`;

const lines = (...paths: string[]): Drawing => ({ lines: paths.join('') });

const ring = circle(12, 12, 9);
const shield = 'M12 3.2l7.5 2.9v5.4c0 4.5-3 7.7-7.5 9.3-4.5-1.6-7.5-4.8-7.5-9.3V6.1z';
const sheet = 'M14 3.5H6.5a1.5 1.5 0 0 0-1.5 1.5v14a1.5 1.5 0 0 0 1.5 1.5h11a1.5 1.5 0 0 0 1.5-1.5V8.5zM14 3.5v5h5';
const receipt =
  'M5.5 3.5l2.2 1.4 2.1-1.4L12 4.9l2.2-1.4 2.1 1.4 2.2-1.4v17l-2.2-1.4-2.1 1.4-2.2-1.4-2.2 1.4-2.1-1.4-2.2 1.4z';
const bubble =
  'M4.5 4.5h15A1.5 1.5 0 0 1 21 6v9.5a1.5 1.5 0 0 1-1.5 1.5H12l-4.5 4v-4h-3A1.5 1.5 0 0 1 3 15.5V6a1.5 1.5 0 0 1 1.5-1.5z';
const eye = 'M2.5 12C4.9 7.8 8.1 5.7 12 5.7s7.1 2.1 9.5 6.3c-2.4 4.2-5.6 6.3-9.5 6.3S4.9 16.2 2.5 12z';
const page = box(3.5, 5.5, 17, 15, 2);
const card = box(2.5, 5.5, 19, 13, 2);
const star = 'M12 3.3l2.7 5.5 6 .9-4.4 4.2 1.1 6-5.4-2.8-5.4 2.8 1.1-6-4.4-4.2 6-.9z';
const coin =
  'M12 6.7v10.6M14.7 9.4c-.4-1-1.4-1.5-2.7-1.5-1.6 0-2.7.8-2.7 2 0 2.9 5.6 1.4 5.6 4.3 0 1.2-1.2 2-2.9 2-1.5 0-2.6-.6-3-1.6';
const smallCoin =
  'M12 8.2v7.6M13.8 10.2c-.3-.6-1-.9-1.8-.9-1.1 0-1.9.5-1.9 1.4 0 1.9 3.9 1 3.9 2.9 0 .8-.8 1.4-2 1.4-1 0-1.7-.4-2-1';
const backInTime = 'M4 8.2A9 9 0 1 1 3 12M3.8 3.6v4.6h4.6';
const wheels = circle(7, 17.2, 1.8) + circle(17, 17.2, 1.8);
const lockBody = box(5, 10.5, 14, 10, 2);
const thumb =
  'M7.5 10.5l4-7c1.4 0 2.4 1 2.4 2.4v3.6h5.2a1.6 1.6 0 0 1 1.6 1.9l-1.3 7.3a2 2 0 0 1-2 1.6H7.5zM7.5 10.5v9.8h-3a1 1 0 0 1-1-1v-7.8a1 1 0 0 1 1-1z';

const steps = (reached: number): Drawing => ({
  lines: circle(4.5, 12, 2.4) + circle(12, 12, 2.4) + circle(19.5, 12, 2.4) + 'M7.6 12h1.3M15.1 12h1.3',
  solid: [4.5, 12, 19.5]
    .slice(0, reached)
    .map(x => circle(x, 12, 2.4))
    .join(''),
});

/** The pictures behind the icon keys; several keys can share one. */
export const shapes = {
  alarm: lines(circle(12, 13, 7.5), 'M12 9v4l2.6 1.6M4 6.2l2.6-2.4M20 6.2l-2.6-2.4'),
  alert: lines(
    'M10.6 4.6a1.6 1.6 0 0 1 2.8 0l7.4 13a1.6 1.6 0 0 1-1.4 2.4H4.6a1.6 1.6 0 0 1-1.4-2.4zM12 9.5v4.2',
    dot(12, 16.8),
  ),
  amount: lines(
    'M12 3v18M16.8 8c-.5-1.8-2.3-2.8-4.8-2.8-2.9 0-4.8 1.4-4.8 3.5 0 4.9 9.8 2.3 9.8 7.3 0 2.1-2 3.5-5 3.5-2.7 0-4.6-1.1-5.2-3',
  ),
  apps: lines(
    box(4, 4, 6.5, 6.5, 1.5),
    box(13.5, 4, 6.5, 6.5, 1.5),
    box(4, 13.5, 6.5, 6.5, 1.5),
    box(13.5, 13.5, 6.5, 6.5, 1.5),
  ),
  arrowLeft: lines('M20 12H4.5M11 5.5L4.5 12l6.5 6.5'),
  bank: lines('M3.5 9.5L12 4l8.5 5.5zM5.8 9.5v7.8M10 9.5v7.8M14 9.5v7.8M18.2 9.5v7.8M3.5 20.3h17'),
  basket: lines('M3.5 10h17l-1.7 8.8a1.5 1.5 0 0 1-1.5 1.2H6.7a1.5 1.5 0 0 1-1.5-1.2zM7.8 10l2.7-5.5M16.2 10l-2.7-5.5'),
  bed: lines('M3 5.5v13M3 15.5h18v3M21 15.5v-3a3 3 0 0 0-3-3h-7v6', circle(7, 11.7, 1.8)),
  bell: lines('M6 16.5V11a6 6 0 0 1 12 0v5.5l1.6 2H4.4zM10 18.7a2 2 0 0 0 4 0M12 5V3.5'),
  bill: lines(box(2.5, 6.5, 19, 11, 1.8), circle(12, 12, 2.6), dot(6, 12), dot(18, 12)),
  billPaid: lines(
    'M21.5 11V8.3a1.8 1.8 0 0 0-1.8-1.8H4.3a1.8 1.8 0 0 0-1.8 1.8v7.4a1.8 1.8 0 0 0 1.8 1.8H11M13.6 10.4A2.6 2.6 0 1 0 12 14.6M14 17.3l2.6 2.6 4.9-5.2',
  ),
  bookmark: lines('M7.5 3.5h9A1.5 1.5 0 0 1 18 5v15.5l-6-4.3-6 4.3V5a1.5 1.5 0 0 1 1.5-1.5z'),
  cake: lines(
    'M4.5 12.5h15v7a1 1 0 0 1-1 1h-13a1 1 0 0 1-1-1zM4.5 16c1.9 1.5 3.1 1.5 5 0 1.9 1.5 3.1 1.5 5 0 1.9 1.5 3.1 1.5 5 0M12 12.5V8.7',
    dot(12, 5.5),
  ),
  calendar: lines(page, 'M3.5 10h17M8.2 3.5v4M15.8 3.5v4'),
  calendarLate: lines(page, 'M3.5 10h17M8.2 3.5v4M15.8 3.5v4M12 12.7v2.6', dot(12, 17.7)),
  camera: lines(
    'M4.5 7.5h2.9L9 5h6l1.6 2.5h2.9A1.5 1.5 0 0 1 21 9v9a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 18V9a1.5 1.5 0 0 1 1.5-1.5z',
    circle(12, 13, 3.5),
  ),
  car: lines(
    'M3.5 17v-4.3l2.2-5.4a1.6 1.6 0 0 1 1.5-1h9.6a1.6 1.6 0 0 1 1.5 1l2.2 5.4V17zM3.5 12.5h17M5 17v2.3M19 17v2.3',
    dot(7.3, 14.8),
    dot(16.7, 14.8),
  ),
  card: lines(card, 'M2.5 10h19M6 14.8h3.5'),
  cards: lines(box(2.5, 9, 15.5, 10.5, 2), 'M2.5 13h15.5M6.5 5.5h13a2 2 0 0 1 2 2V15'),
  cart: lines('M2.5 4.5h2.4l2.4 10.7h10.2l2.2-7.7H5.6', circle(8.7, 19, 1.4), circle(16.3, 19, 1.4)),
  certificate: lines(
    'M13 16.5H5A1.5 1.5 0 0 1 3.5 15V6A1.5 1.5 0 0 1 5 4.5h14A1.5 1.5 0 0 1 20.5 6v5M7 8.5h8M7 12h4',
    circle(17, 14.7, 2.7),
    'M15.3 17v4l1.7-1.1 1.7 1.1v-4',
  ),
  check: lines('M4.5 12.8l4.8 4.8L19.5 6.9'),
  checkbox: lines(box(3.5, 3.5, 17, 17, 4)),
  checkboxChecked: {
    lines: box(3.5, 3.5, 17, 17, 4),
    // The check mark is a hole, so that whatever lies behind the box shows through.
    solid: `${box(3.5, 3.5, 17, 17, 4)}M6.9 12.3l1.4-1.4 2.6 2.6 4.9-5.5 1.5 1.3-6.3 7.1z`,
  },
  chevronDown: lines('M5 8.5l7 7 7-7'),
  chevronLeft: lines('M15.5 5l-7 7 7 7'),
  chevronRight: lines('M8.5 5l7 7-7 7'),
  chevronUp: lines('M5 15.5l7-7 7 7'),
  clipboard: lines(
    'M9 5H6.5A1.5 1.5 0 0 0 5 6.5V19a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 19V6.5A1.5 1.5 0 0 0 17.5 5H15',
    box(9, 3.3, 6, 3.5, 1),
    'M8.5 11.5h7M8.5 15.5h5',
  ),
  clock: lines(ring, 'M12 6.8V12l3.4 2'),
  close: lines('M5.5 5.5l13 13M18.5 5.5l-13 13'),
  coins: lines(
    'M4.5 7c0-1.8 3.4-3.2 7.5-3.2s7.5 1.4 7.5 3.2-3.4 3.2-7.5 3.2S4.5 8.8 4.5 7zM4.5 7v5c0 1.8 3.4 3.2 7.5 3.2s7.5-1.4 7.5-3.2V7M4.5 12v5c0 1.8 3.4 3.2 7.5 3.2s7.5-1.4 7.5-3.2v-5',
  ),
  confetti: lines(
    'M3.8 20.2l4.4-11.6 7.2 7.2zM14 3.8c.8 1.6.6 3.2-.6 4.6M20.2 10c-1.6-.8-3.2-.6-4.6.6',
    dot(18, 5.5),
    dot(20, 14.5),
    dot(9.5, 4.5),
  ),
  document: lines(sheet, 'M8.5 12.5h7M8.5 16.2h7'),
  documentUp: lines(sheet, 'M12 17.3v-6M9.4 13.6l2.6-2.6 2.6 2.6'),
  dollar: lines(ring, coin),
  dollarBack: lines(backInTime, smallCoin),
  dollarCrossed: lines(ring, smallCoin, 'M5.7 5.7l12.6 12.6'),
  dollarRepeated: lines(
    'M3.5 10.5a8.7 8.7 0 0 1 15.2-4.3l1.8 1.8M20.5 3.6V8h-4.4M20.5 13.5a8.7 8.7 0 0 1-15.2 4.3L3.5 16M3.5 20.4V16h4.4',
    smallCoin,
  ),
  dotsAcross: { lines: '', solid: circle(5, 12, 1.7) + circle(12, 12, 1.7) + circle(19, 12, 1.7) },
  dotsDown: { lines: '', solid: circle(12, 5, 1.7) + circle(12, 12, 1.7) + circle(12, 19, 1.7) },
  download: lines('M12 4v11M7.3 10.5L12 15.2l4.7-4.7M4.5 19.8h15'),
  envelope: lines(card, 'M3.2 7l8.8 6.3L20.8 7'),
  envelopeOpen: lines('M3.5 9.3L12 4l8.5 5.3V18a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 18zM3.5 9.3L12 15l8.5-5.7'),
  eye: lines(eye, circle(12, 12, 3)),
  eyeCrossed: lines(eye, circle(12, 12, 3), 'M4.5 4l15 16'),
  faceId: lines(
    'M3.8 8V5.8a2 2 0 0 1 2-2H8M16 3.8h2.2a2 2 0 0 1 2 2V8M20.2 16v2.2a2 2 0 0 1-2 2H16M8 20.2H5.8a2 2 0 0 1-2-2V16M8.7 9.2v1.2M15.3 9.2v1.2M12.2 9.2v3.6h-1M8.8 15.5c1.9 1.5 4.5 1.5 6.4 0',
  ),
  facebook: lines(ring, 'M12.3 21v-8.2c0-2 .9-3 2.9-2.8M9.6 13.6h4.9'),
  fingerprint: lines(
    'M5 8.3A8.6 8.6 0 0 1 12 4.2c3 0 5.6 1.5 7.1 3.9M4.9 16.8c.7-1.5 1.1-3.1 1.1-4.8a6 6 0 0 1 12 0c0 2-.1 3.7-.5 5.5M8 19.3c.8-2.2 1.1-4.7 1.1-7.3a2.9 2.9 0 0 1 5.8 0c0 3-.3 5.6-1.1 8.3M12 12c0 3-.3 5.8-1.2 8.5',
  ),
  flash: lines('M13.2 3L4.8 13.4h6L10.6 21l8.6-10.4h-6z'),
  fork: lines('M7 11v9.5M4.3 3.5V8a2.7 2.7 0 0 0 5.4 0V3.5M7 3.5v7.2M17.5 20.5v-17c-2.2 1-3.4 3.6-3.4 7v2.6h3.4'),
  gear: lines(
    circle(12, 12, 3),
    'M10.3 3.5h3.4l.5 2.5 1.7 1 2.4-.9 1.7 3-1.9 1.6v2.6l1.9 1.6-1.7 3-2.4-.9-1.7 1-.5 2.5h-3.4L9.8 18l-1.7-1-2.4.9-1.7-3 1.9-1.6v-2.6L4 9.1l1.7-3 2.4.9 1.7-1z',
  ),
  gift: lines(
    box(4.5, 11.5, 15, 9, 1),
    box(3, 7.5, 18, 4, 1),
    'M12 7.5v13M12 7.5c-3 0-5.2-.9-5.2-2.6 0-1.6 2.2-2.1 3.6-.7.9.9 1.6 3.3 1.6 3.3zM12 7.5c3 0 5.2-.9 5.2-2.6 0-1.6-2.2-2.1-3.6-.7-.9.9-1.6 3.3-1.6 3.3z',
  ),
  graph: lines('M3.5 20.3h17M7 16.5v-5M12 16.5v-11M17 16.5v-8'),
  graphLine: lines('M4 4v14.5A1.5 1.5 0 0 0 5.5 20H20M7.5 15.2l3.6-4.6 3 2.6 5.2-6.5'),
  happy: lines(ring, dot(9, 9.8), dot(15, 9.8), 'M8.2 14c1.9 2.4 5.7 2.4 7.6 0'),
  headset: lines(
    'M4.2 14v-1.5a7.8 7.8 0 0 1 15.6 0V14M4.2 13.5h2a1.3 1.3 0 0 1 1.3 1.3v2.4a1.3 1.3 0 0 1-1.3 1.3h-.7a1.3 1.3 0 0 1-1.3-1.3zM19.8 13.5h-2a1.3 1.3 0 0 0-1.3 1.3v2.4a1.3 1.3 0 0 0 1.3 1.3h.7a1.3 1.3 0 0 0 1.3-1.3zM19.2 18.5c-.6 1.7-2.5 2.5-5.2 2.5',
  ),
  help: lines(ring, 'M9.4 9.6a2.6 2.6 0 1 1 3.9 2.3c-.8.5-1.3 1-1.3 2', dot(12, 16.9)),
  home: lines('M3.5 11L12 3.8 20.5 11M5.5 9.5V19A1.5 1.5 0 0 0 7 20.5h10a1.5 1.5 0 0 0 1.5-1.5V9.5M9.8 20.5v-6h4.4v6'),
  idCard: lines(card, circle(8.3, 10.7, 1.9), 'M5.4 15.7c.4-1.5 1.5-2.3 2.9-2.3s2.5.8 2.9 2.3M14.5 10.3h4M14.5 13.8h4'),
  info: lines(ring, 'M12 11v5.7', dot(12, 7.6)),
  instagram: lines(box(3.5, 3.5, 17, 17, 5), circle(12, 12, 4), dot(16.7, 7.3)),
  key: lines(circle(8, 16, 4.2), 'M11.2 12.8L20 4M16.3 7.7l3 3'),
  launch: lines(
    'M14 4h6v6M20 4l-9 9M18 13.5V18a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 18V7.5A1.5 1.5 0 0 1 6 6h4.5',
  ),
  leaf: lines('M5.5 18.3C3.3 10 9 4.7 19.8 4.2 20.3 14.5 14 20.5 5.5 18.3zM4 20.5c2.2-4.6 5.6-7.8 10-9.8'),
  link: lines(
    'M9.8 14.2a4.2 4.2 0 0 0 5.9 0l3.1-3.1a4.2 4.2 0 0 0-5.9-5.9l-1.3 1.3M14.2 9.8a4.2 4.2 0 0 0-5.9 0l-3.1 3.1a4.2 4.2 0 0 0 5.9 5.9l1.3-1.3',
  ),
  linkBroken: lines(
    'M15.7 14.2l3.1-3.1a4.2 4.2 0 0 0-5.9-5.9L9.8 8.3M8.3 9.8l-3.1 3.1a4.2 4.2 0 0 0 5.9 5.9l3.1-3.1M4 4l16 16',
  ),
  list: lines('M8.5 6.5h12M8.5 12h12M8.5 17.5h12', dot(4, 6.5), dot(4, 12), dot(4, 17.5)),
  lock: lines(lockBody, 'M8 10.5V7.8a4 4 0 0 1 8 0v2.7M12 14.3v2.4'),
  lockOpen: lines(lockBody, 'M8 10.5V7.8a4 4 0 0 1 7.7-1.5M12 14.3v2.4'),
  medal: lines(circle(12, 9, 5.7), 'M8.4 13.5L7 20.8l5-2.7 5 2.7-1.4-7.3'),
  menu: lines('M4 6.5h16M4 12h16M4 17.5h16'),
  no: lines(ring, 'M5.7 5.7l12.6 12.6'),
  package: lines('M12 3.3l8 4.2v9L12 20.7l-8-4.2v-9zM4 7.5l8 4.2 8-4.2M12 11.7v9M8 5.4l8 4.2'),
  paperclip: lines(
    'M19.8 11.3l-8 8a5 5 0 0 1-7.1-7.1l8.2-8.2a3.3 3.3 0 0 1 4.7 4.7l-8.1 8.1a1.7 1.7 0 0 1-2.4-2.4l7.3-7.3',
  ),
  pencil: lines('M4.5 19.5l.9-4.2L16 4.7a1.8 1.8 0 0 1 2.5 0l.8.8a1.8 1.8 0 0 1 0 2.5L8.7 18.6zM13.8 6.9l3.3 3.3'),
  people: lines(
    circle(9, 8.3, 3.6),
    'M2.5 19.8c0-3.8 2.8-6 6.5-6s6.5 2.2 6.5 6M15.4 4.9a3.6 3.6 0 0 1 0 6.8M18 14.4c2.2.8 3.5 2.7 3.5 5.4',
  ),
  percent: lines('M18.5 5.5l-13 13', circle(7.5, 7.5, 2.5), circle(16.5, 16.5, 2.5)),
  percentInRing: lines(ring, 'M15.2 8.8l-6.4 6.4', dot(9.2, 9.2), dot(14.8, 14.8)),
  person: lines(circle(12, 8, 4), 'M4.5 20.3c0-4 3.2-6.5 7.5-6.5s7.5 2.5 7.5 6.5'),
  personChecked: lines(circle(10, 8, 3.9), 'M3 20.3c0-3.9 3-6.4 7-6.4 1.2 0 2.2.2 3.2.6M14.6 18.2l2.2 2.2 4.4-4.7'),
  phone: lines(box(7, 2.8, 10, 18.4, 2.3), 'M11 18h2'),
  phoneAndScreen: lines(
    'M12 16.8H3M4.5 16.8V6.5A1.5 1.5 0 0 1 6 5h12a1.5 1.5 0 0 1 1.5 1.5v1.3',
    box(15, 10.5, 6, 10.3, 1.5),
  ),
  picture: lines(box(3.5, 4.5, 17, 15, 2), circle(8.6, 9.5, 1.6), 'M3.8 17l4.9-4.4 3.5 3 3.6-4 4.5 4.6'),
  plane: lines(
    'M10.3 13.7L3.6 10.9l1.7-1.7 7.2.9 4.4-4.4c1-1 2.6-1.4 3.1-.9s.1 2.1-.9 3.1l-4.4 4.4.9 7.2-1.7 1.7-2.8-6.7-3 3 .3 2.2-1.1 1.1-1.5-3-3-1.5 1.1-1.1 2.2.3z',
  ),
  plus: lines('M12 4.5v15M4.5 12h15'),
  printer: lines(
    'M7 8.5V3.8h10v4.7M7 17H5a1.5 1.5 0 0 1-1.5-1.5V10A1.5 1.5 0 0 1 5 8.5h14a1.5 1.5 0 0 1 1.5 1.5v5.5A1.5 1.5 0 0 1 19 17h-2M7 13.8h10v6.7H7z',
  ),
  question: lines(bubble, 'M10 8.9a2 2 0 1 1 3 1.8c-.7.4-1 .7-1 1.4', dot(12, 14)),
  radio: lines(ring),
  radioSelected: { lines: ring, solid: circle(12, 12, 5) },
  receipt: lines(receipt, 'M9 9.7h6M9 13.7h6'),
  receiptAlert: lines(receipt, 'M12 8.2v4.6', dot(12, 15.8)),
  recent: lines(backInTime, 'M12 7.2V12l3 1.9'),
  reddit: lines(
    'M12 8.7c4.6 0 8.3 2.4 8.3 5.6S16.6 20 12 20s-8.3-2.5-8.3-5.7S7.4 8.7 12 8.7zM12 8.7l1.1-4.6 3.6.8M9 16.5c1.8 1.1 4.2 1.1 6 0',
    dot(9, 13.3),
    dot(15, 13.3),
    dot(17, 5),
  ),
  ringAlert: lines(ring, 'M12 7.3v5.4', dot(12, 16.3)),
  ringCheck: lines(ring, 'M7.9 12.4l2.8 2.8 5.5-5.9'),
  ringClose: lines(ring, 'M8.9 8.9l6.2 6.2M15.1 8.9l-6.2 6.2'),
  ringDown: lines(ring, 'M8.2 10.4l3.8 3.8 3.8-3.8'),
  ringLeft: lines(ring, 'M16.3 12H7.9M11.2 8.5L7.7 12l3.5 3.5'),
  sad: lines(ring, dot(9, 9.8), dot(15, 9.8), 'M8.2 16c1.9-2.4 5.7-2.4 7.6 0'),
  search: lines(circle(10.5, 10.5, 6.8), 'M15.6 15.6l5 5'),
  shieldAlert: lines(shield, 'M12 8v4.3', dot(12, 15.5)),
  shieldCheck: lines(shield, 'M8.4 11.9l2.6 2.6 4.8-5.1'),
  shieldPlain: lines(shield, circle(12, 11.7, 2.8)),
  shoppingBag: lines('M6 8h12l1.3 11a1.4 1.4 0 0 1-1.4 1.5H6.1A1.4 1.4 0 0 1 4.7 19zM8.5 11V7a3.5 3.5 0 0 1 7 0v4'),
  sliders: lines('M3.5 7.5h9.3M17.2 7.5h3.3M3.5 16.5h3.3M11.2 16.5h9.3', circle(15, 7.5, 2.2), circle(9, 16.5, 2.2)),
  speech: lines(bubble),
  speechDots: lines(bubble, dot(8, 10.8), dot(12, 10.8), dot(16, 10.8)),
  spinner: lines('M12 3.5a8.5 8.5 0 1 1-8.5 8.5'),
  star: lines(star),
  statement: lines(sheet, 'M8.7 17v-2.5M12 17v-5M15.3 17v-3.6'),
  step1: steps(1),
  step2: steps(2),
  step3: steps(3),
  store: lines(
    'M4.7 11v8a1.5 1.5 0 0 0 1.5 1.5h11.6a1.5 1.5 0 0 0 1.5-1.5v-8M5.5 3.8h13l2 4.5c0 1.5-1.2 2.7-2.8 2.7s-2.9-1.2-2.9-2.7c0 1.5-1.2 2.7-2.8 2.7S9.2 9.8 9.2 8.3c0 1.5-1.3 2.7-2.9 2.7S3.5 9.8 3.5 8.3zM9.8 20.5v-5.3h4.4v5.3',
  ),
  tag: lines('M3.5 12V5A1.5 1.5 0 0 1 5 3.5h7l8 8a1.6 1.6 0 0 1 0 2.3L13.8 20a1.6 1.6 0 0 1-2.3 0z', dot(8, 8)),
  thumbsUp: lines(thumb),
  ticket: lines('M3.5 6h17v3.8a2.2 2.2 0 0 0 0 4.4V18h-17v-3.8a2.2 2.2 0 0 0 0-4.4zM14.5 6v2M14.5 11v2M14.5 16v2'),
  timer: lines(circle(12, 13.4, 7.4), 'M12 9.2v4.2M9.5 2.8h5M12 2.8V6M18.3 7.1l1.2-1.2'),
  transfer: lines('M3.8 8.3h15.7M15.3 4l4.2 4.3-4.2 4.2M20.2 15.7H4.5M8.7 11.5l-4.2 4.2L8.7 20'),
  trash: lines(
    'M4 6.8h16M9 6.8V4h6v2.8M6 6.8l.9 12.3a1.5 1.5 0 0 0 1.5 1.4h7.2a1.5 1.5 0 0 0 1.5-1.4L18 6.8M10.2 10.8v5.7M13.8 10.8v5.7',
  ),
  truck: lines(
    'M5.2 17H3.7a1 1 0 0 1-1-1V7a1 1 0 0 1 1-1h9.6a1 1 0 0 1 1 1v10H8.8M14.3 10h3.7l3.3 3.6V17h-2.5M15.2 17h-.9',
    wheels,
  ),
  twitter: lines(
    'M20.5 6.4c-.7.3-1.3.5-2 .6.7-.5 1.2-1.1 1.5-1.9-.7.4-1.5.7-2.3.9a3.7 3.7 0 0 0-6.3 3.3A10.4 10.4 0 0 1 4 5.5a3.6 3.6 0 0 0 1.1 4.9c-.6 0-1.1-.2-1.6-.4a3.7 3.7 0 0 0 2.9 3.6c-.5.1-1.1.2-1.6 0a3.7 3.7 0 0 0 3.4 2.6 7.3 7.3 0 0 1-5.4 1.5A10.4 10.4 0 0 0 18.9 8.3c.6-.5 1.2-1.1 1.6-1.9z',
  ),
  umbrella: lines('M12 3.2v1.6M3.5 13a8.5 8.5 0 0 1 17 0zM12 13v5.6a1.9 1.9 0 0 0 3.8 0'),
  wave: {
    lines: '',
    solid: 'M0 13c4-4 8-4 12-1s8 3 12-1v13H0z',
  },
  wrench: lines(
    'M20.2 7l-3 3-2.7-.7-.7-2.7 3-3a5.3 5.3 0 0 0-6.7 6.7L4 16.4a2.5 2.5 0 0 0 3.6 3.6l6.1-6.1A5.3 5.3 0 0 0 20.2 7z',
  ),
} satisfies Record<string, Drawing>;

export type ShapeName = keyof typeof shapes;
