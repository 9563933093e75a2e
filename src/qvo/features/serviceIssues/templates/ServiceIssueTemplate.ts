import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';
import { ServiceIssueTemplateSideEffect } from '../ServiceIssueTemplateSideEffect';

export interface ServiceIssueTextKeys {
  header: string;
  status: string;
  /** Replaces `status` on the light tile. */
  lightStatus?: string;
  /** Shown under the first unfinished payment on home. */
  paymentLabel?: string;
  leftCtaLabel?: string;
  rightCtaLabel?: string;
  modalTitle?: string;
  modalDescription?: string;
  modalPrimaryCtaLabel?: string;
  modalSecondaryCtaLabel?: string;
}

export interface ServiceIssueButtonProps {
  component?: 'linkButton';
}

/** One row of a service-issue table. A button shows only if it has both a label and an action. */
export interface ServiceIssueTemplate<Context = ServiceIssueTemplateContext> {
  keys: ServiceIssueTextKeys;
  namespace: string;
  matches: (context: Context) => boolean;
  leftCtaAction?: (context: Context) => void;
  rightCtaAction?: (context: Context) => void;
  showRightCta?: (context: Context) => boolean;
  leftButtonProps?: ServiceIssueButtonProps;
  rightButtonProps?: ServiceIssueButtonProps;
  modalCtaAction?: (context: Context) => void;
  modalCtaSecondaryAction?: ((context: Context) => void) | null;
  sideEffects?: readonly ServiceIssueTemplateSideEffect[];
  /** Reports the tile's view as an account-state card instead of a service-issue tile. */
  accountStatusAnalytics?: { error_code: string };
}

/** Rows in priority order. The keys are logged as the tile's `variant`. */
export type ServiceIssueTable = TemplateTable<ServiceIssueTemplate>;
