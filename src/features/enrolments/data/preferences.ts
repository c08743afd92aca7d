import { confirmedBy, ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import type { HttpResponse } from '@/core/network/http';
import { flag, record } from '@/core/records/record';

/** "Y" accepts the agreement on electronic communications, "R" asks to be reminded of it. */
export type EecaAnswer = 'Y' | 'R';

export const answerEeca = (eecaEnrolled: EecaAnswer) =>
  api.put(
    '/profile/preferences/eeca',
    { eecaEnrolled, eecaChannel: 'MOBILE APP', eecaPresentmentType: 'EECA NAG' },
    ignoreAnswer,
  );

const PaperlessAnswer = record('PaperlessAnswer', { enrolled: flag() });

/** Whether statements are paperless now. */
const isEnrolled = (response: HttpResponse) => PaperlessAnswer.decode(confirmedBy('enrolled')(response)).enrolled;

export type PaperlessEnrollment = 'ENROLL' | 'UNENROLL' | 'REMIND_LATER';

/** Where somebody was asked: in the settings, or after the sign-in. */
export type PaperlessPresentment = 'PAPERLESS AC SETTINGS' | 'PAPERLESS NAG';

export const choosePaperless = (paperlessEnrollment: PaperlessEnrollment, presentmentType: PaperlessPresentment) =>
  api.put(
    '/profile/preferences/paperless',
    { paperlessEnrollment, channel: 'MOBILE APP', presentmentType },
    // Nothing changes for those who want to be asked later.
    paperlessEnrollment === 'REMIND_LATER' ? ignoreAnswer : isEnrolled,
  );
