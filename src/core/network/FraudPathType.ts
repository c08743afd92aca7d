import { entryOf } from '../records/json';

const codes = { green: 'GREEN', yellow: 'YELLOW', red: 'RED' } as const;

/** How risky the bank finds a request: with yellow it wants to know who is asking, with red it refuses. */
export type FraudPathType = keyof typeof codes;

const riskyErrors: Record<string, FraudPathType> = { '26001': 'yellow', '26002': 'red' };

export const FraudPathType = {
  codes,
  fromErrorCode: (code = ''): FraudPathType => entryOf(riskyErrors, code) ?? 'green',
};
