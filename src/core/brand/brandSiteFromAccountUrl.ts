// Every card's web pages lie at the bank that issues it, each under its brand's site name.
const accountUrl = /https:\/\/(?:[cd]\.)?dravocapital\.example(?:\/ac)?\/([a-z\d]+)/i;

/** "harborhome" for "https://c.dravocapital.example/ac/harborhome/login"; undefined for other addresses. */
export const brandSiteFromAccountUrl = (url: string): string | undefined => accountUrl.exec(url)?.[1];
