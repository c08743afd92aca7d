/** Who can sign in, and what their accounts look like. Everyone's password is `sandboxPassword`. */
export const sandboxPassword = 'Sandbox-2024!';
export const sandboxCode = '123456';

export interface Cardholder {
  userName: string;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  accountId: string;
  cardEndingIn: string;
  /** Signs in with a one-time code besides the password. */
  needsCode: boolean;
}

export function createCardholders(): Cardholder[] {
  return [
    // Everything switched on: rewards, two cards, three bank accounts, automatic payment, promotional plans.
    {
      userName: 'jane_roe',
      firstName: 'Jane',
      lastName: 'Roe',
      email: 'jane.roe@mail.example',
      phone: '5550101234',
      accountId: '9007199254740993001',
      cardEndingIn: '4821',
      needsCode: false,
    },
    // New: no bank account, no rewards, balance 0.
    {
      userName: 'omar_lee',
      firstName: 'Omar',
      lastName: 'Lee',
      email: 'omar.lee@mail.example',
      phone: '5550105678',
      accountId: '9007199254740993002',
      cardEndingIn: '1177',
      needsCode: false,
    },
    // Past due, one card locked.
    {
      userName: 'ana_diaz',
      firstName: 'Ana',
      lastName: 'Diaz',
      email: 'ana.diaz@mail.example',
      phone: '5550109012',
      accountId: '9007199254740993003',
      cardEndingIn: '3090',
      needsCode: false,
    },
    {
      userName: 'sam_code',
      firstName: 'Sam',
      lastName: 'Code',
      email: 'sam.code@mail.example',
      phone: '5551234567',
      accountId: '9007199254740993004',
      cardEndingIn: '6402',
      needsCode: true,
    },
  ];
}
