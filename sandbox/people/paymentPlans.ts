import type { Subject } from './builders';

// Phone numbers: numbersIn(415).
export const paymentPlans: Subject = {
  title: 'Payment plans and fees',
  people: [],
};
