import { Fetched } from '@/core/network/Fetched';
import { getProfileInfo, type ProfileInfo } from '../data/profileInfo';

/** The cardholder's profile, for all pages that need more of it than the shared data has. */
export class ProfileController {
  static readonly lifetime = 'session';

  readonly profileInfo = new Fetched(getProfileInfo);

  /** Puts in place what the bank has changed. */
  update(changes: Partial<ProfileInfo>) {
    const { value, show, drop } = this.profileInfo;
    if (value) show({ ...value, ...changes });
    else drop();
  }
}
