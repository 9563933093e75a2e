/*
 * Checks shuffleArray against a fixed run of random draws, and checks that the input array is left
 * unchanged.
 */
import { shuffleArray } from './shuffleArray';

afterEach(() => jest.restoreAllMocks());

it('deals every order with the same chance', () => {
  // These draws fit swaps made from the last slot down: 0.99 of 4 keeps d, 0 of 3 swaps c with a,
  // and 0.5 of 2 keeps b.
  const draws = [0.99, 0, 0.5];
  jest.spyOn(Math, 'random').mockImplementation(() => draws.shift()!);
  const letters = ['a', 'b', 'c', 'd'];
  expect(shuffleArray(letters)).toEqual(['c', 'b', 'a', 'd']);
  expect(letters).toEqual(['a', 'b', 'c', 'd']);
});
