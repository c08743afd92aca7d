import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { flag, orElse, record } from '@/core/records/record';

/** "Y" accepts the agreement on electronic communications, "R" asks to be reminded of it. */
export type EecaAnswer = 'Y' | 'R';

export const answerEeca = (eecaEnrolled: EecaAnswer) =>
  api.put(
    '/profile/preferences/eeca',
    { eecaEnrolled, eecaChannel: 'MOBILE APP', eecaPresentmentType: 'EECA NAG' },
    ignoreAnswer,
  );

const PaperlessAnswer = record('PaperlessAnswer', {
  /** Null where the bank repeats nothing. */
  enrolled: orElse<boolean | null>(flag(), null),
});

export type PaperlessChoice = 'ENROLL' | 'UNENROLL' | 'REMIND_LATER';

/** Where somebody was asked: in the settings, or after the sign-in. */
export type PaperlessPresentment = 'PAPERLESS AC SETTINGS' | 'PAPERLESS NAG';

export const choosePaperless = (paperlessEnrollment: PaperlessChoice, presentmentType: PaperlessPresentment) =>
  api.put(
    '/profile/preferences/paperless',
    { paperlessEnrollment, channel: 'MOBILE APP', presentmentType },
    PaperlessAnswer,
  );
