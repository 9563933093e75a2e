/*
 * Declares what an account status row is made of: the state it tests, the context its buttons act
 * with, and the row itself. The matches function receives the plain state, while cta and closeCta
 * receive that state together with the screen's actions.
 */
import type { ReactElement } from 'react';

import type { AnalyticsService } from '@qvo/analytics/types';
import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import type { ScreenPath } from '@qvo/navigation/types';
import type {
  Customer,
  P2PConnectionStatus,
  PaymentStatusFull,
  ProductConnection,
} from '@qvo/providers/api/codegen/models';
import type { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import type { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

/** What the rows test. Balances are in cents. */
export interface AccountState {
  customer?: Customer;
  currentProductConnection?: ProductConnection;
  /**
   * Required, because rows compare it with zero: undefined would count neither as owing nor as
   * settled.
   */
  rentOutstandingBalance: number;
  billsOutstandingBalance: number;
  serviceIssueCode?: BillStatusServiceIssueCode;
  currentBpDate?: string;
  unconfirmedAddressId?: string;
  /**
   * Rows test only whether this ID is present, not its value.
   */
  unconfirmedRentAmountId?: string;
  kycFailureExists?: boolean;
  downPayment?: PaymentStatusFull;
  billStatus?: BillStatusBillStatus;
  p2pConnectionStatus?: P2PConnectionStatus;
  isEpisodic?: boolean;
  isUsingMultiBill?: boolean;
  categoryType?: ProductConnectionCategoryType;
  isControlCenterEnabled?: boolean;
  isInAppSuspensionIvEnabled?: boolean;
  ivSuspensionSplashDismissed?: boolean;
  ivSuspensionVerificationId?: string;
  shouldHandleReactivation?: boolean;
}

export interface AccountStatusTemplateContext extends AccountState {
  openConfirmationModal: () => void;
  unsuspendAccount: () => void;
  attemptReactivation: () => void;
  dismissIVSuspensionSplash: () => void;
}

export interface AccountStatusTemplate {
  /** `modal` names the group of texts for the confirmation sheet. */
  keys: { title: string; description: string; ctaLabel?: string; modal?: string };
  namespace: 'accountState';
  /** A function, so that only the matched row's picture is loaded. */
  renderIcon: () => ReactElement;
  iconAlignment?: 'left' | 'center' | 'center-padded';
  buttonProps?: ButtonProps;
  analytics?: { error_code: string; cta_type?: string };
  /**
   * Gets logEvent as well, for rows that send a click event of their own.
   */
  cta?: (context: AccountStatusTemplateContext, logEvent: AnalyticsService['logEvent']) => void;
  closeCta?: (context: AccountStatusTemplateContext) => void;
  /**
   * The step after the confirmation sheet that cta opens. It gets no context, so it cannot depend
   * on the account.
   */
  modalCta?: () => void;
  /** Home and the bills tab by default. */
  applyForScreens?: readonly ScreenPath[];
  isIVSuspensionSplash?: boolean;
  /**
   * Several rows can match one state, so specific rows stand before general ones in their tables.
   */
  matches: (state: AccountState) => boolean;
}
