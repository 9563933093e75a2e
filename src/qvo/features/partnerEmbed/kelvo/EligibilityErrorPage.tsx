/*
 * Turns the failure code from the route into the blocking page for that reason, with the date and
 * month from `bpDate` filled into its text. A code without an entry in the content map gets the
 * general `partnerEligibilityError` text.
 */
import { useTextParams } from '@qvo/navigation/useTextParams';
import { formatLocalDateFullMonth, getMonthNameFromDate } from '@qvo/utils/dates';

import { EligibilityContentMap } from '../contentMaps';
import { BlockingStateView } from '../kit/BlockingStateView';

/** Says why the rent cannot be paid, by the failure code in the route. */
export function EligibilityErrorPage() {
  const { failureCode, bpDate } = useTextParams();
  const namespace = Object.entries(EligibilityContentMap).find(
    ([code]) => code === failureCode,
  )?.[1];
  const bpMonth = getMonthNameFromDate(bpDate);
  return (
    <BlockingStateView
      contentNamespace={namespace ?? 'partnerEligibilityError'}
      replace={bpMonth ? { bpDate: formatLocalDateFullMonth(bpDate), bpMonth } : undefined}
    />
  );
}
