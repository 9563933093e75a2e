/*
 * Reduces what is known of the offer, product, eligibility and bill to the one view to show. The
 * order of the checks carries the logic: known reasons to stop come before a failed read, and a
 * failed read comes before the views that let the customer go on.
 */
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';

import {
  BillStatusContentMap,
  EligibilityContentMap,
  ProductStatusContentMap,
} from '../contentMaps';
import type { EmbedState } from '../onboarding/decideEmbedView';

export interface KelvoState extends EmbedState {
  /** The customer has to apply, outside the window, and has not passed the warning yet. */
  needsWarning?: boolean;
}

export type KelvoView =
  | { kind: 'warning' | 'denied' | 'loading' | 'autopay' | 'choosePlan' | 'confirm' }
  /** Without a namespace the page shows the generic error. `type` is for analytics. */
  | { kind: 'blocked'; namespace?: string; type: string };

/**
 * The analytics type for a cause that `eventTypes` does not list, such as a suspended product.
 */
const NOT_ELIGIBLE = 'not_eligible_to_split_rent';

/**
 * Bill statuses and eligibility failure codes share this table, since `blockedBy` looks up both by
 * their plain string.
 */
const eventTypes: Partial<Record<string, string>> = {
  COMPLETE: 'rent_split_in_progress',
  PROCESSING: 'rent_split_in_progress',
  SERVICE_ISSUE: 'issue_with_rent_bill',
  BALANCE_TOO_HIGH: 'issue_with_rent_bill',
  BALANCE_TOO_LOW: 'issue_with_rent_bill',
  INVALID_BALANCE: 'issue_with_rent_bill',
  BP_WINDOW: 'not_rent_day',
};

const blockedBy = (cause: string, namespace: string | undefined): KelvoView => ({
  kind: 'blocked',
  namespace,
  type: eventTypes[cause] ?? NOT_ELIGIBLE,
});

/** What the partner's customer sees first. The first rule that applies wins. */
export function decideKelvoView(state: KelvoState): KelvoView {
  const { productStatus, failureCode, billStatus } = state;
  const productBlock = productStatus && ProductStatusContentMap[productStatus];

  if (state.needsWarning) return { kind: 'warning' };
  if (state.isOfferDenied) return { kind: 'denied' };
  if (state.isLoading) return { kind: 'loading' };
  // A product status without an entry in the content map does not block.
  if (productBlock) return blockedBy(productStatus, productBlock);
  // Has to precede the general failure check, which would block a customer who can go on by
  // choosing a plan.
  if (failureCode === EmbedEligibilityFailureCode.RELINK_PROPERTY) return { kind: 'choosePlan' };
  if (failureCode) return blockedBy(failureCode, EligibilityContentMap[failureCode]);
  if (billStatus && billStatus !== BillStatusBillStatus.SCHEDULED) {
    return blockedBy(billStatus, BillStatusContentMap[billStatus]);
  }
  // Without this check, a bill that could not be read would look like no bill and lead to
  // `choosePlan`.
  if (state.hasFailed) return { kind: 'blocked', type: 'generic_error' };
  if (state.isAutopayOn) return { kind: 'autopay' };
  return { kind: billStatus ? 'confirm' : 'choosePlan' };
}
