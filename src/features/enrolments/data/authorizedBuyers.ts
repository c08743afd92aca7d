import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { confirmedBy } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { capitalize } from '@/core/util/formatting/contacts';
import type { AuthorizedBuyer } from '@/features/profile/data/profileInfo';

/** More than these the bank doesn't allow. */
export const maxBuyers = 4;

export const buyerName = ({ firstName, middleInitial, lastName }: AuthorizedBuyer): string =>
  [firstName, middleInitial, lastName].filter(Boolean).map(capitalize).join(' ');

export interface NewAuthorizedBuyer {
  name: { firstName: string; middleInitial?: string; lastName: string; suffix?: string };
  relationship: string;
  dateOfBirth: CalendarDate;
}

/** The bank sends the new buyer a card. */
export const addAuthorizedBuyer = (buyer: NewAuthorizedBuyer) =>
  PerformanceMonitor.timeAction('Auth Buyers', () =>
    api.post('/account/authbuyer', addEventData(buyer), confirmedBy()),
  );
