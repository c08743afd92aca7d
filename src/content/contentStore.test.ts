import { Box } from '@/core/storage/Box';
import { contentStore } from './contentStore';
import { image, options, pageTexts, text } from './pageTexts';

const box = Box.open('aemBrandBox_tesselcashback');
const texts = pageTexts('rewardCertificates', {
  title: text('title', 'Certificates', 'Your certificates'),
  hint: text('hint', 'None yet'),
  picture: image('picture', 'assets/images/certificate.png'),
  periods: options('periods', [{ value: 'all', label: 'All' }]),
});

const store = (key: string, item: unknown) => box.set(key, { data: { screenByPath: { item } } });

beforeEach(() => box.clear());

it('shows the built-in texts until there is content', () => {
  contentStore.loadBrandContent();

  expect(texts).toMatchObject({ title: 'Certificates', titleAccessibility: 'Your certificates', hint: 'None yet' });
  expect(texts.picture).toEqual({ url: null, assetPath: 'assets/images/certificate.png' });
  expect(texts.periods).toHaveLength(1);
});

it('shows nothing for an empty text, and the first of two with one key', () => {
  store('reward_certificates', {
    text: [
      { id: 'title', plainText: '' },
      { id: 'title', plainText: 'Second' },
      { id: 'hint', plainText: { html: 'odd' } },
    ],
    images: [{ imageId: 'picture', imageUrl: { _path: '/new.png' } }],
    dropdown: [{ id: 'periods', list: [{ name: 'May' }, { name: 'June' }] }],
  });

  contentStore.loadBrandContent();

  expect(texts).toMatchObject({ title: '', titleAccessibility: 'Your certificates', hint: 'None yet' });
  expect(texts.picture.url).toMatch(/^http.+\/new\.png$/);
  expect(texts.periods.map(({ label }) => label)).toEqual(['May', 'June']);
});

it('is not disturbed by broken documents', () => {
  store('reward_certificates', { text: [null, 5, { id: 'title', plainText: 'Yours' }], images: 'none' });
  box.set('secure_home_page', null);
  box.set('promo_plans', [1]);
  box.set('replace_card', { data: { screenByPath: { item: 7 } } });

  contentStore.loadBrandContent();

  expect(texts.title).toBe('Yours');
});
