/*
 * Reduces the account state to the one view to show, as a pure function without React. The rules
 * run from the most decisive to the most general, so their order is part of the behavior.
 */
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';
import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import {
  BillStatusContentMap,
  EligibilityContentMap,
  ProductStatusContentMap,
} from '../contentMaps';

/**
 * All fields are optional, and a missing one means that its rule does not apply.
 */
export interface EmbedState {
  isOfferDenied?: boolean;
  isLoading?: boolean;
  productStatus?: ProductConnectionStatus;
  failureCode?: EmbedEligibilityFailureCode;
  billStatus?: BillStatusBillStatus;
  hasFailed?: boolean;
  isAutopayOn?: boolean;
}

export type EmbedView =
  | { kind: 'denied' | 'loading' | 'autopay' | 'onboarding' }
  /** Without a namespace the page shows the generic error. */
  | { kind: 'blocked'; namespace?: string };

const blocked = (namespace?: string): EmbedView => ({ kind: 'blocked', namespace });

/** What a partner's user sees. The first rule that applies wins. */
export function decideEmbedView(state: EmbedState): EmbedView {
  const { productStatus, failureCode, billStatus } = state;
  // A status with no entry in the map does not block.
  const productBlock = productStatus && ProductStatusContentMap[productStatus];

  if (state.isOfferDenied) return { kind: 'denied' };
  if (state.isLoading) return { kind: 'loading' };
  if (productBlock) return blocked(productBlock);
  // `RELINK_PROPERTY` does not block by itself. With a `SCHEDULED` bill, no failure and autopay
  // on, such a user gets the autopay page.
  if (failureCode && failureCode !== EmbedEligibilityFailureCode.RELINK_PROPERTY) {
    return blocked(EligibilityContentMap[failureCode]);
  }
  if (billStatus && billStatus !== BillStatusBillStatus.SCHEDULED) {
    return blocked(BillStatusContentMap[billStatus]);
  }
  // Comes after the specific reasons, so a known cause is shown in place of the generic error.
  if (state.hasFailed) return blocked();
  return { kind: state.isAutopayOn ? 'autopay' : 'onboarding' };
}
