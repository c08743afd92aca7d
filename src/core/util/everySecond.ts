import { AppState } from 'react-native';

/** Also calls `tick` when the app comes to the front, since timers sleep with the phone. Gives what ends it. */
export function everySecond(tick: () => void): () => void {
  const timer = setInterval(tick, 1000);
  const subscription = AppState.addEventListener('change', state => state === 'active' && tick());
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}
