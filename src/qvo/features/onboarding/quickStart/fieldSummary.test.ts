/*
 * Checks that whole dollar amounts drop their cents and that 0 differs from empty.
 */
import { renderFieldSummary } from './fieldSummary';

it('sums up an amount with cents only where it has some', () => {
  const summaries = ['150050', '150000', 0, ''].map((rentAmountCent) =>
    renderFieldSummary('money', { rentAmountCent }),
  );
  expect(summaries).toEqual(['$1,500.50', '$1,500', '$0', '']);
});
