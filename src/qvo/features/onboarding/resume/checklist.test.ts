/*
 * Checks the pure checklist functions without rendering: which kind an application gets, and where
 * the current step falls once hidden steps are removed.
 */
import { getChecklist, getChecklistKind } from './checklist';

/**
 * Builds only the two fields that getChecklist reads; the cast to never spares the rest of the
 * type.
 */
const toSteps = (statuses: Record<string, string>) =>
  Object.entries(statuses).map(([step, status]) => ({ step, status }) as never);

// The first two rows differ only in hasPreviousProduct, which shows that it outranks the product
// type.
it.each([
  [{ hasPreviousProduct: true, productType: 'MULTI_BILL' }, 'fastTrack'],
  [{ hasPreviousProduct: false, productType: 'MULTI_BILL' }, 'multiBill'],
  [{ hasPreviousProduct: false, categoryType: 'SPLIT_RENT' }, 'splitRent'],
  [{ hasPreviousProduct: false, categoryType: 'MOVE_IN' }, 'moveIn'],
] as const)('lists the steps of %j as %s', (application, kind) => {
  expect(getChecklistKind(application)).toBe(kind);
});

it('marks the first unfinished of the steps that it lists', () => {
  const list = (statuses: Record<string, string>, isExpired = false) => {
    const checklist = getChecklist(toSteps(statuses), 'splitRent', isExpired);
    return [checklist.steps.map(({ step }) => step), checklist.currentIndex];
  };
  // ESTIMATE_RENT is unfinished but hidden for splitRent, so it must neither appear nor become the
  // current step.
  const done = { CREATE_ACCOUNT: 'COMPLETE', ESTIMATE_RENT: 'NOT_STARTED' };
  const listed = ['CREATE_ACCOUNT', 'ACCEPT_OFFER'];
  expect(list({ ...done, ACCEPT_OFFER: 'NEEDS_CONFIRMATION' })).toEqual([listed, 1]);
  // Both listed steps are complete, so the index is 2, the length of the list.
  expect(list({ ...done, ACCEPT_OFFER: 'COMPLETE' })).toEqual([listed, 2]);
  // The same statuses with an expired offer count as not started, which moves the index back to 0.
  expect(list({ ...done, ACCEPT_OFFER: 'COMPLETE' }, true)).toEqual([listed, 0]);
});
