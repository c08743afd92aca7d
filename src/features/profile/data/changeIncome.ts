import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { confirmedBy } from '@/core/network/answers';
import { api } from '@/core/network/api';

/** In whole dollars. */
export const changeIncome = (income: number) =>
  PerformanceMonitor.timeAction('Edit Income', () => api.put('/profile/income', { income }, confirmedBy()));
