import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';

/** Lets the bank keep that the cardholder has agreed to paying bills online. */
export const acceptPaymentTerms = () => api.post('/payments/terms-conditions', undefined, ignoreAnswer);
