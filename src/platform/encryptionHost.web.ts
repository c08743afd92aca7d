/** As on phones, the cipher works without a network: whoever has no token that can be read is taken for signed out. */
export const encryptionHost = {
  async call(channel: string, args: Record<string, string>[]): Promise<unknown> {
    // Not from "@/later": the start reads old tokens, and would wait for all pages.
    const { browserCipher } = await import('./browserCipher');
    return browserCipher[channel](args[0]);
  },
};
