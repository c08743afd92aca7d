import { findAddresses } from './LinkifiedText';

const picture = (text: string) =>
  findAddresses(text)
    .map(({ text: piece, link }) => (link ? `[${piece}](${link})` : piece))
    .join('');

it.each([
  ['Visit www.shop.com to save $12.50', 'Visit [www.shop.com](http://www.shop.com) to save $12.50'],
  ['Save $12.50/month or 10.5% of 1,250.00', 'Save $12.50/month or 10.5% of 1,250.00'],
  ['See shop.com/terms-2.0.', 'See [shop.com/terms-2.0](http://shop.com/terms-2.0).'],
  ['Go to harbor.clothing now', 'Go to [harbor.clothing](http://harbor.clothing) now'],
  [
    'https://x.com/abc, x.com and www.x.co',
    '[https://x.com/abc](https://x.com/abc), [x.com](http://x.com) and [www.x.co](http://www.x.co)',
  ],
  ['Write to jane.roe+1@mail.shop.com.', 'Write to [jane.roe+1@mail.shop.com](mailto:jane.roe+1@mail.shop.com).'],
  ['https://shop.com/a?b=1', '[https://shop.com/a?b=1](https://shop.com/a?b=1)'],
  ['Write to help@shop.com today', 'Write to [help@shop.com](mailto:help@shop.com) today'],
  [
    'www.shop.com, again www.shop.com and www.shop.com/terms end',
    '[www.shop.com](http://www.shop.com), again [www.shop.com](http://www.shop.com) and [www.shop.com/terms](http://www.shop.com/terms) end',
  ],
  ['', ''],
])('%s', (text, expected) => {
  expect(picture(text)).toBe(expected);
});
