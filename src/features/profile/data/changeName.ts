import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { ignoreAnswer } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { addEventData } from '@/core/network/DeviceDataStore';

export interface PersonName {
  firstName: string;
  middleInitial: string;
  lastName: string;
  suffix: string;
}

/** The bank sends a new card with the new name. */
export const changeName = (name: PersonName, reasonForChange: string) =>
  PerformanceMonitor.timeAction('Edit Name', () =>
    api.put('/profile/contact/name', addEventData({ name, reasonForChange }), ignoreAnswer),
  );
