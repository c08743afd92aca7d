/** A store brand whose cards the bank issues. */
export interface Brand {
  id: string;
  name: string;
  cards: string[];
  color: string;
  phone: string;
}

export const brands: Brand[] = [
  {
    id: 'tesselcashback',
    name: 'Tessel Cashback',
    cards: ['Tessel Cashback Credit Card'],
    color: '#1C8195',
    phone: '1-800-555-5555',
  },
  {
    id: 'tesselrewards',
    name: 'Tessel Rewards',
    cards: ['Tessel Rewards Credit Card'],
    color: '#5B3A8E',
    phone: '1-800-555-0151',
  },
  {
    id: 'harborhome',
    name: 'Harbor Home',
    cards: ['Harbor Home Credit Card', 'Harbor Home Plus Credit Card'],
    color: '#17365D',
    phone: '1-800-555-0160',
  },
  {
    id: 'lakeside',
    name: 'Lakeside Outfitters',
    cards: ['Lakeside Outfitters Credit Card'],
    color: '#2F6B3A',
    phone: '1-800-555-0173',
  },
  {
    id: 'summit',
    name: 'Summit Sports',
    cards: ['Summit Sports Credit Card'],
    color: '#A13D2D',
    phone: '1-800-555-0186',
  },
];
