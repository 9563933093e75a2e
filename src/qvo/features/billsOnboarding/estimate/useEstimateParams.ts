/*
 * Splits the route's text params into the biller's prefill, the values the user has confirmed and
 * the raw texts to pass on, with the amounts read as numbers.
 */
import { readNumberParam } from '@qvo/navigation/numberParams';
import { useTextParams } from '@qvo/navigation/useTextParams';

/** What the two estimate screens hand each other. */
export function useEstimateParams() {
  const { prefillAmountDue, prefillDueDate, billerName, confirmedAmountDue, confirmedDueDate } =
    useTextParams();
  return {
    passedOn: { prefillAmountDue, prefillDueDate, billerName },
    prefill: { amountCents: readNumberParam(prefillAmountDue), dueDate: prefillDueDate },
    confirmed: { amountCents: readNumberParam(confirmedAmountDue), dueDate: confirmedDueDate },
    billerName,
  };
}
