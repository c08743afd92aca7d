import type { Context } from 'hono';
import { html } from 'hono/html';
import type { SandboxCopy } from '../SandboxCopy';

/** Web pages that the app shows inside itself: "/web/rewards-catalogue", also for a token that a form brings. */
export function addWebPages(bank: SandboxCopy) {
  bank.http.all('/web/:name', c => showPage(c, c.req.param('name')));

  bank.http.get('/:client/common/privacy/FinancialPrivacy.xhtml', c =>
    showPage(c, `Financial privacy notice of ${c.req.param('client')}`),
  );
  bank.http.get('/ac/:client/public/credit-card-agreement', c =>
    showPage(c, `Credit card agreement of ${c.req.param('client')}`),
  );
  bank.http.get('/consumer-privacy', c => showPage(c, 'Do not sell or share my information'));
}

const showPage = (c: Context, title: string) =>
  c.html(html`<!DOCTYPE html>
    <html>
      <head>
        <meta name="viewport" content="width=device-width">
      </head>
      <body style="font: 16px sans-serif; padding: 24px">
        <h1>${title}</h1>
        <p>${c.req.method === 'POST' ? 'You are signed in here.' : 'Everybody can read this page.'}</p>
        <a href="tel:1-800-555-5555">Call us</a>
      </body>
    </html>`);
