/*
 * Checks the two pure routing decisions with tables of inputs and expected destinations. Each row
 * gives just the fields that matter, and the test fills in the rest.
 */
import type { BillStatusData } from '@qvo/providers/api/codegen/models';

import { checkBill, checkEligibility, type EligibilityState } from './blockingRoutes';

// The last three rows share the UNKNOWN code and differ in isMultiBill. Left out, it means still
// loading and gives no page yet; true gives the dead end, false the error page.
it.each<[Partial<EligibilityState>, string | undefined]>([
  [{}, 'undecided'],
  [{ eligibility: {} }, 'eligible'],
  [{ error: new Error(), eligibility: {} }, '/embed/something-went-wrong'],
  [{ eligibility: {}, productStatus: 'DELINQUENT' }, '/embed/something-went-wrong'],
  [{ eligibility: { failureCode: 'BP_WINDOW' } }, '/embed/not-rent-day'],
  [{ eligibility: { failureCode: 'UNKNOWN' } }, undefined],
  [{ eligibility: { failureCode: 'UNKNOWN' }, isMultiBill: true }, '/dead-end'],
  [{ eligibility: { failureCode: 'UNKNOWN' }, isMultiBill: false }, '/embed/something-went-wrong'],
])('eligibility %j gives %s', (state, expected) => {
  const result = checkEligibility({ billsDeadEnd: '/dead-end', ...state });
  expect(typeof result === 'string' ? result : result.href).toBe(expected);
});

it.each<[Partial<BillStatusData>, unknown]>([
  [
    { autopayStatus: { status: 'ENABLED' }, billStatus: 'COMPLETE', bpEndDate: '2026-03-05' },
    { pathname: '/embed/auto-pay', params: { bpMonth: 'March' } },
  ],
  [{ billStatus: 'PROCESSING' }, '/embed/payment-started'],
  [{ serviceIssueCode: 'ZERO_BALANCE' }, '/embed/service-issue'],
  [{ serviceIssueCode: undefined }, '/embed/something-went-wrong'],
  [{ serviceIssueCode: 'NO_ISSUE' }, undefined],
])('the bill %j leads to %j', (fields, href) => {
  // The defaults pass the autopay and bill status checks, so a row that sets nothing but
  // serviceIssueCode tests the last check. The PROCESSING row has no service code, which shows
  // that the status is decided first.
  const bill = { autopayStatus: { status: 'DISABLED' }, billStatus: 'SCHEDULED', ...fields };
  expect(checkBill(bill as BillStatusData)?.href).toEqual(href);
});
