import { refuse, type SandboxCopy } from '../SandboxCopy';

const path = '/profile/preferences';

/** How the bank writes to its cardholders. Whoever has answered is not asked again. */
export function addPreferences(bank: SandboxCopy) {
  bank.api.put(`${path}/eeca`, async (c, { settings }) => {
    const { eecaEnrolled } = await c.req.json();
    if (!['Y', 'R'].includes(eecaEnrolled)) return refuse(c, 400, `"${eecaEnrolled}" is no answer`);
    Object.assign(settings, { displayEecaNag: false, eecaEnrollmentStatus: eecaEnrolled });
    return c.json({});
  });

  bank.api.put(`${path}/paperless`, async (c, { account, settings }) => {
    const { paperlessEnrollment } = await c.req.json();
    if (!['ENROLL', 'UNENROLL', 'REMIND_LATER'].includes(paperlessEnrollment)) {
      return refuse(c, 400, `"${paperlessEnrollment}" is no choice`);
    }
    settings.displayPaperlessNagDuringLogin = false;
    if (paperlessEnrollment !== 'REMIND_LATER') account.isPaperless = paperlessEnrollment === 'ENROLL';
    return c.json({ enrolled: account.isPaperless });
  });
}
