import { ApiFailure } from '@/core/network/ApiFailure';
import { confirmedBy, ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import { isRefused } from '@/core/network/outcomeOf';
import { type Either, left } from '@/core/result/Either';
import { editUsernameTexts } from '../texts/editUsernameTexts';

/** With its own words for a name that somebody has already. */
export async function checkUsername(username: string): Promise<Either<ApiFailure, true>> {
  const free = await api.post('/profile/credentials/username-check', { username }, ignoreAnswer);
  if (free.isRight() || !isRefused(free.value)) return free;
  const { code, status } = free.value;
  return left(new ApiFailure(editUsernameTexts.takenError, code, status));
}

export const changeUsername = (username: string) =>
  api.put('/profile/credentials/username', addEventData({ username }), confirmedBy());
