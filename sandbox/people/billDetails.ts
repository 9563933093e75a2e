import type { Subject } from './builders';

// Phone numbers: numbersIn(617).
export const billDetails: Subject = {
  title: 'Bill details and biller connections',
  people: [],
};
