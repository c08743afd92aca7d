import type { Context } from 'hono';
import { html } from 'hono/html';
import { findBrand } from '../brands';
import type { SandboxCopy } from '../SandboxCopy';

/** Web pages of the bank's and of partners, such as "/web/rewards-catalog", also for a token that a form brings. */
export function addWebPages(bank: SandboxCopy) {
  // `npm start` prints this address, too.
  bank.http.get('/', c => c.text('This is the sandbox, which plays the bank. The app has an address of its own.'));

  bank.http.all('/web/:name', c =>
    showPage(c, titleOf(c.req.param('name')), [
      'In the sandbox this page stands for the real one.',
      c.req.method === 'POST' ? 'You are signed in here.' : 'Everybody can read it.',
    ]),
  );

  bank.http.get('/:client/common/privacy/FinancialPrivacy.xhtml', c =>
    showPage(c, 'Financial privacy notice', [
      `Dravo Capital Bank issues your ${cardOf(c)}. To do that, it needs to know your name, your income, your payments and what credit agencies say.`,
      'It shares this with the companies that service your account, with credit agencies, and with others where the law asks for it.',
      'You can limit what it shares for marketing. Please call us, and have your card at hand.',
    ]),
  );
  bank.http.get('/ac/:client/public/credit-card-agreement', c =>
    showPage(c, 'Credit card agreement', [
      `This agreement is between you and Dravo Capital Bank. It covers your ${cardOf(c)}.`,
      'You pay at least the minimum payment by its due date each month. If you pay the whole statement balance by then, you pay no interest on purchases.',
      'You also pay for what your authorized buyers buy. Tell us right away if a card is lost or stolen.',
    ]),
  );
  bank.http.get('/ac', c =>
    showPage(c, 'Manage your account', [
      'On the web you can do the same as in the app: see what you owe, pay and get help.',
    ]),
  );
  bank.http.get('/en/credit-card-sign-in-search.html', c =>
    showPage(c, 'Find your card', ['Each card has a site of its own. Its address is on the back of the card.']),
  );
  bank.http.get('/consumer-privacy', c =>
    showPage(c, 'Do not sell or share my information', [
      'We do not sell your personal information for money. Some of our partners use it to show you advertising that fits you.',
      'You can ask us not to share it with them. Please call us, and have your card at hand.',
    ]),
  );
}

/** The one that the address names. */
const brandOf = (c: Context) => findBrand(c.req.param('client'));

const cardOf = (c: Context) => brandOf(c)?.cards[0] ?? 'credit card';

/** "rewards-catalog" is "Rewards catalog". */
const titleOf = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).replaceAll('-', ' ');

function showPage(c: Context, title: string, paragraphs: string[]) {
  const phone = brandOf(c)?.phone ?? '1-800-555-5555';
  return c.html(html`<!DOCTYPE html>
    <html lang="en">
      <head>
        <title>${title}</title>
        <meta name="viewport" content="width=device-width">
      </head>
      <body style="font: 16px/1.5 sans-serif; padding: 8px 24px; color: #13294b">
        <h1 style="font-size: 24px; line-height: 1.3">${title}</h1>
        ${paragraphs.map(words => html`<p>${words}</p>`)}
        <a href="tel:${phone}" style="color: #1c8195">Call us at ${phone}</a>
      </body>
    </html>`);
}
