import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ApiFailure } from '@/core/network/ApiFailure';
import { confirmedBy, ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';
import { isRefused } from '@/core/network/outcomeOf';
import { type Either, left } from '@/core/result/Either';
import { editUsernameTexts } from '../texts/editUsernameTexts';

/** With its own words for a name that somebody else has. */
export const changeUsername = (username: string) =>
  PerformanceMonitor.timeAction('Edit Username', async (): Promise<Either<ApiFailure, unknown>> => {
    const free = await api.post('/profile/credentials/username-check', { username }, ignoreAnswer);
    if (free.isRight()) return api.put('/profile/credentials/username', addEventData({ username }), confirmedBy());
    const { data, status } = free.value;
    return isRefused(free.value) ? left(new ApiFailure(editUsernameTexts.takenError, data, status)) : free;
  });
