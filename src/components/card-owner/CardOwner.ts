/** With which number somebody proves who they are. */
export type IdentificationType = 'ssn' | 'sin' | 'altId';

/** What only the owner of a card knows. It goes to the bank and nowhere else. */
export interface CardOwner {
  /** Digits only. */
  cardNumber: string;
  zipCode: string;
  identificationType: IdentificationType;
  identificationNumber: string;
}

export const noCardOwner: CardOwner = {
  cardNumber: '',
  zipCode: '',
  identificationType: 'ssn',
  identificationNumber: '',
};

/** What the bank calls them, and the texts that ask for them. */
export const identificationCodes = { ssn: 'SSN', sin: 'SIN', altId: 'AIN' } as const;
