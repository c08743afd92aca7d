import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import type { AccountAddress } from '@/core/models/SharedData';
import { confirmedBy } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import { toTitleCase } from '@/core/util/formatting/contacts';
import { spokenDigits } from '@/core/util/formatting/speech';

/** An address as people write it; the bank has most of them in capitals, and "null" for a second line that is empty. */
export const readableAddress = (address: AccountAddress): AccountAddress => ({
  addressLine1: readable(address.addressLine1),
  addressLine2: address.addressLine2 === 'null' ? '' : readable(address.addressLine2),
  city: readable(address.city),
  state: address.state.trim().toUpperCase(),
  zip: address.zip.trim().toUpperCase(),
  country: address.country.trim(),
});

/** Somebody has chosen the capitals of "McAllen". */
const readable = (text: string) => (/[a-z]/.test(text) && /[A-Z]/.test(text) ? text.trim() : toTitleCase(text));

/** The bank may write one in capitals and with other blanks. */
export const isSameAddress = (one: AccountAddress, other: AccountAddress) => letters(one) === letters(other);

const letters = (address: AccountAddress) => formatAddress(address).replace(/\s/g, '').toUpperCase();

/** An address on two lines; empty when the bank has none. */
export function formatAddress(address: AccountAddress): string {
  const { addressLine1, addressLine2, city, state, zip } = readableAddress(address);
  const street = [addressLine1, addressLine2].filter(Boolean).join(', ');
  return [street, [city, state, zip].filter(Boolean).join(', ')].filter(Boolean).join(',\n');
}

/** The ZIP code digit by digit. */
export const spokenAddress = (address: AccountAddress) => formatAddress({ ...address, zip: spokenDigits(address.zip) });

/** With its own words for an address that does not exist. */
export const changeAddress = (address: AccountAddress) =>
  PerformanceMonitor.timeAction('Edit Address', () =>
    api.put('/profile/contact/address', addEventData(address), confirmedBy(), {
      preferredTagPath: 'content.textBlocks.textBlocks.address-not-valid-alert-text-block.content.body',
    }),
  );
