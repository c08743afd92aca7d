/** "XXX-XXX-4567" */
export const maskPhone = (phone: string): string => (phone.length < 8 ? phone : `XXX-XXX-${phone.slice(-4)}`);

/** "j••••••e@mail.example" */
export function maskEmail(email: string): string {
  const at = email.indexOf('@');
  return at < 2 ? email : email[0] + '•'.repeat(at - 2) + email.slice(at - 1);
}
