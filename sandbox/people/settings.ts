import type { Subject } from './builders';

// Phone numbers: numbersIn(808).
export const settings: Subject = {
  title: 'Settings and agreements',
  people: [],
};
