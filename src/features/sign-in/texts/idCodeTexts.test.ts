import { contentBoxOf, contentStore } from '@/content/contentStore';
import { SubCapabilityId } from '@/content/SubCapabilityId';
import { billoraLink } from './idCodeTexts';

it("leads to the page for payments that the editors' own link names, however that is written", () => {
  const address = 'https://pay.example/harborhome/welcome?from=app&amp;to=pay';
  const markup = `<p>Call <a href="tel:1">us</a> or use <a href="${address}" target="_blank"><b>Billora</b></a>.</p>`;
  const text = [{ id: 'unable-to-send-code-message', htmlText: { html: markup } }];
  contentBoxOf('requestIDPage').set(SubCapabilityId.requestIDPage, { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('requestIDPage');

  expect(billoraLink()).toBe('https://pay.example/harborhome/welcome?from=app&to=pay');
});
