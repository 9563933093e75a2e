import type { Subject } from './builders';

// Phone numbers: numbersIn(312).
export const payments: Subject = {
  title: 'Payments and service issues',
  people: [],
};
