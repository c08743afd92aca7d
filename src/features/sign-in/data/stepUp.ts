import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { FraudPathType } from '@/core/network/FraudPathType';
import { memberOf, type RecordOf, record } from '@/core/records/record';

/** How far the cardholder has come with the link. */
const StepUpSMSStatus = { completed: 'COMPLETED', initiated: 'SMSINITIATED', unknown: '' };

const StepUpResult = record('StepUpResult', {
  status: memberOf<keyof typeof StepUpSMSStatus>(StepUpSMSStatus, 'unknown'),
  result: memberOf<FraudPathType | 'unknown'>({ ...FraudPathType.codes, unknown: '' }, 'unknown'),
});
export type StepUpResult = RecordOf<typeof StepUpResult>;

/** Has the bank text a link to the cardholder's mobile phone. It refuses with 400 when it has sent too many. */
export const sendVerificationLink = () => api.get('/security/stepup/sms-delivery', ignoreAnswer);

export const getStepUpResult = () => api.get('/security/stepup/results', StepUpResult);
