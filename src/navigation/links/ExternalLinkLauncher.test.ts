/*
 * Checks which links leave the app and what exactly is handed to Linking. Its openURL is mocked
 * and reset before each test, so nothing really opens and a refused link can be told by the
 * missing call.
 */
import { Linking } from 'react-native';
import { startSandbox } from '../../../sandbox/startSandbox';
import { ExternalLinkLauncher } from './ExternalLinkLauncher';

startSandbox();
const openURL = jest.spyOn(Linking, 'openURL');

beforeEach(() => openURL.mockReset().mockResolvedValue(undefined));

it.each([
  'https://harborhome.example/sale?item=7',
  'https://www.harborhome.example/',
  'tel:1-800-555-5555',
  'mailto:help@bank.example',
])('opens %s', async link => {
  expect(await ExternalLinkLauncher.openLink(link)).toBe(true);
  expect(openURL).toHaveBeenCalledWith(link);
});

it.each([
  'https://shop.harborhome.example/',
  'https://harborhome.example.evil.example/',
  'https://harborhome.example@evil.example/',
  'javascript://harborhome.example/%0Aalert(1)',
  'intent://harborhome.example/#Intent;end',
  'harborhome.example',
  '',
])('refuses "%s"', async link => {
  expect(await ExternalLinkLauncher.openLink(link)).toBe(false);
  expect(openURL).not.toHaveBeenCalled();
});

// For https the URL parser reads a backslash as a slash, so the host is harborhome.example and the
// rest is its path.
it('opens exactly the site that it has checked', async () => {
  await ExternalLinkLauncher.openLink('https://harborhome.example\\@evil.example/');
  expect(openURL).toHaveBeenCalledWith('https://harborhome.example/@evil.example/');
});

it('says so when nothing on the phone can open a link', async () => {
  openURL.mockRejectedValue(new Error('No activity found'));
  expect(await ExternalLinkLauncher.openLink('tel:1')).toBe(false);
});
