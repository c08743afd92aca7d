/** "800-555-0142" */
export const formatPhoneNumber = (text: string): string => {
  const digits = text.replace(/\D/g, '').slice(0, 11);
  return [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6)].filter(Boolean).join('-');
};
