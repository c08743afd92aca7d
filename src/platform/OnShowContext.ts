import { createContext } from 'react';

/** Whether the page around is on show, for MobX to follow: those below it and in other tabs are drawn, too. */
export const OnShowContext = createContext<{ get(): boolean }>({ get: () => true });
