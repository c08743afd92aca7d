import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';

const localPart = /([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")/.source;
const domain = /(\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,})/.source;
const emailAddress = new RegExp(`^${localPart}@${domain}$`);

/** What the bank takes for one: unlike the sign-in it wants a whole domain. */
export const isEmailAddress = (text: string) => emailAddress.test(text);

/** The bank sends a link there, by which the address is confirmed. */
export const changeEmail = (email: string) =>
  PerformanceMonitor.timeAction('Confirmation Email Link', () =>
    api.put('/profile/contact/emailwithconfirmation', addEventData({ email }), ignoreAnswer),
  );
