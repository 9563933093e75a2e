import type { Subject } from './builders';

// Phone numbers: numbersIn(919).
export const relink: Subject = {
  title: 'Relink, reapply and help',
  people: [],
};
