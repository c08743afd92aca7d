const riskyCodes: Record<string, FraudPathType> = { '26001': 'YELLOW', '26002': 'RED' };

/** How risky the bank finds a request; all but green needs a step-up. */
export type FraudPathType = 'GREEN' | 'RED' | 'YELLOW';

export const FraudPathType = {
  fromErrorCode: (code: unknown): FraudPathType => riskyCodes[String(code)] ?? 'GREEN',
};
