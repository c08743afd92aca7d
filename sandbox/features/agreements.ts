import { refuse, type SandboxCopy } from '../SandboxCopy';

const agreements = ['bpa', 'autobpa', 'ldaa', 'ldpprless'];

/** Sends agreements to the cardholder's e-mail address; nobody gets a real one. */
export function addAgreements(bank: SandboxCopy) {
  bank.api.post('/send-agreement-email/authenticated-user/:agreement', (c, { email }) =>
    agreements.includes(c.req.param('agreement') ?? '')
      ? c.json({ meta: { code: '', message: `Sent to ${email}` } })
      : refuse(c, 400, 'There is no such agreement'),
  );
}
