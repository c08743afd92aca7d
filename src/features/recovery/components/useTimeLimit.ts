import { useState } from 'react';
import { AppState } from 'react-native';
import { SignInRoutes } from '@/navigation/destinations/SignInRoutes';
import { useOnShow } from '@/navigation/useOnShow';
import { PreLoginTimeoutTimer } from '../controllers/PreLoginTimeoutTimer';
import { showTimeoutWarning } from './showTimeoutWarning';

/** Leads back to the sign-in page when somebody has left the page open, with all that they have typed. */
export function useTimeLimit() {
  const [timer] = useState(
    () => new PreLoginTimeoutTimer({ warn: showTimeoutWarning, end: () => void SignInRoutes.goSignIn() }),
  );
  useOnShow(() => {
    const tick = () => timer.tick();
    const interval = setInterval(tick, 1000);
    const subscription = AppState.addEventListener('change', state => state === 'active' && tick());
    return () => {
      clearInterval(interval);
      subscription.remove();
    };
  });
}
