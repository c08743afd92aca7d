import { Fetched } from '@/core/network/Fetched';
import { getProfileInfo } from '../data/profileInfo';

/** The cardholder's profile, for all pages that need more of it than the shared data has. */
export class ProfileController {
  static readonly lifetime = 'session';

  readonly profileInfo = new Fetched(getProfileInfo);
}
