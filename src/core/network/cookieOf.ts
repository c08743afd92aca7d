import type { HttpResponse } from './http';

/**
 * "NAME=value" of a cookie that an answer sets, ready for the next request; empty when it sets none.
 * Nothing else keeps cookies: only those that are sent on by hand reach the bank.
 */
export function cookieOf({ headers }: HttpResponse, name: string): string {
  // Several cookies arrive in one header. Their dates hold commas, too, but no date starts like a cookie.
  const parts = (headers['set-cookie'] ?? '').split(',').map(part => part.trim());
  return parts.findLast(part => part.startsWith(`${name}=`))?.split(';')[0] ?? '';
}
