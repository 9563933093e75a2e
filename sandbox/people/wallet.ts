import type { Subject } from './builders';

// Phone numbers: numbersIn(512).
export const wallet: Subject = {
  title: 'Wallet and bills tab',
  people: [],
};
