import type { Subject } from './builders';

// Phone numbers: numbersIn(702).
export const billsSignUp: Subject = {
  title: 'Bills sign-up and partner embed',
  people: [],
};
