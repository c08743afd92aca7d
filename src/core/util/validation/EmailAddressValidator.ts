// Letters of every language are accepted, in names and in domains.
const letterOrDigit = 'a-zA-Z0-9\\u0080-\\uffff';
const atom = `[${letterOrDigit}!#$%&'*+\\-/=?^_\`{|}~]+`;
const quoted = '"(?:\\\\[^]|[^"\\\\])*"';
const localPart = new RegExp(`^(?:${quoted}|${atom}(?:\\.${atom})*)(?=@)`);
const label = `[${letterOrDigit}](?:[${letterOrDigit}-]{0,61}[${letterOrDigit}])?`;
const domainName = new RegExp(`^${label}(?:\\.${label})*$`);

/** Checks how an address is written, as RFC 5321 and 5322 have it; a domain needs no dot. */
export const EmailAddressValidator = {
  validate(text: string): boolean {
    const local = text.length < 255 ? localPart.exec(text)?.[0] : undefined;
    if (local === undefined || local.length > 64) return false;
    const domain = text.slice(local.length + 1);
    return domain.startsWith('[') ? isAddressLiteral(domain) : domainName.test(domain) && !/\d$/.test(domain);
  },
};

/** "[10.20.30.40]" or "[IPv6:2001:db8::1]" */
function isAddressLiteral(domain: string): boolean {
  const [, version, address = ''] = /^\[(IPv6:)?(.*)\]$/i.exec(domain) ?? [];
  return domain.length >= 10 && (version ? isIpv6(address) : isIpv4(address));
}

const isIpv4 = (address: string) =>
  /^\d{1,3}(?:\.\d{1,3}){3}$/.test(address) && address.split('.').every(group => Number(group) < 256);

/** Eight groups, or fewer with one "::" for those left out; the last two may be written as an IPv4 address. */
function isIpv6(address: string): boolean {
  const groups = address.split(/:+/);
  const endsInIpv4 = isIpv4(groups[groups.length - 1]);
  const colons = address.match(/:+/g) ?? [];
  const count = colons.join('').length;
  const full = endsInIpv4 ? 6 : 7;
  const hexGroups = endsInIpv4 ? groups.slice(0, -1) : groups;
  if (!hexGroups.every(group => /^[0-9a-f]{0,4}$/i.test(group)) || colons.some(run => run.length > 2)) return false;
  const shortened = colons.filter(run => run.length === 2).length;
  return count >= (endsInIpv4 ? 3 : 2) && (shortened === 0 ? count === full : shortened === 1 && count < full);
}
