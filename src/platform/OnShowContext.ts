import { createContext } from 'react';

/** Tells whether the page around is on show: those below it and in other tabs are drawn, too. */
export const OnShowContext = createContext<() => boolean>(() => true);
