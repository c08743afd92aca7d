import { createContext } from 'react';

/** What a tapped link of a text leads to, where its page does not say so. The app knows; components know no pages. */
export const LinkContext = createContext<(href: string) => void>(() => undefined);
