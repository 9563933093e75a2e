import type { Subject } from './builders';

// Phone numbers: numbersIn(213).
export const homeStates: Subject = {
  title: 'Home and account states',
  people: [],
};
