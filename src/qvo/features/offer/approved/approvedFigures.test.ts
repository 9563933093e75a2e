/*
 * Checks that a schedule with the first payment alone gives no rent, and that a limit of exactly
 * half the rent does not exceed it.
 */
import { schedule } from '../testing/schedule';
import { exceedsHalfOfRent, readApprovedFigures } from './approvedFigures';

it('does not make up a rent of which a part is unknown', () => {
  expect(readApprovedFigures(schedule.slice(0, 1))).toMatchObject({
    firstTotal: 909_00,
    secondTotal: 0,
    rent: undefined,
  });
  expect(exceedsHalfOfRent(900_00, readApprovedFigures(schedule))).toBe(false);
});
