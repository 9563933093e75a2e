/*
 * Names a bill's service issue for analytics and sends the click events of the home tiles. Tile
 * clicks derive their error code and shared properties from the context, while account-state card
 * clicks take the code from the caller and do not look at the bill.
 */
import { Analytics } from '@varno/analytics';

import { ObjectType } from '@qvo/analytics/eventValues';
import { toIntegrationType } from '@qvo/analytics/toIntegrationType';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';

import type { ServiceIssueTemplateContext } from '../ServiceIssueTemplateContext';

const { HOME_ACCOUNT_STATE_CARD_CLICKED, HOME_SERVICE_ISSUE_TILE_CLICKED } = Analytics.Events;

/** The bill's service issue as analytics names it; empty without an issue. */
export function getErrorCode({ billStatus: bill }: ServiceIssueTemplateContext): string {
  // One code covers two outcomes, so the bill status picks the name: with NOT_COVERED it becomes
  // VC_REFUNDED_BP_CLOSED. With a status other than the two tested, the raw code is returned
  // below.
  if (bill?.serviceIssueCode === BillStatusServiceIssueCode.VC_AUTO_REFUNDED) {
    if (bill.billStatus === BillStatusBillStatus.NOT_COVERED) return 'VC_REFUNDED_BP_CLOSED';
    if (bill.billStatus === BillStatusBillStatus.SERVICE_ISSUE) return 'VC_REFUNDED_RETRY_ALLOWED';
  }
  return bill?.serviceIssueCode ?? '';
}

/** The properties that the tile's view and click events share. */
export function getTileAnalyticsProperties(context: ServiceIssueTemplateContext) {
  const { billPayConfiguration: configuration, payType, variant } = context;
  return {
    integration_type: toIntegrationType(payType, 'DIRECT_INTEGRATION'),
    error_code: getErrorCode(context),
    partial_payments: Boolean(
      configuration?.canOverwriteToHigherAmount ||
      configuration?.canOverwriteToLowerAmount ||
      configuration?.canOverwriteNoRentPosted,
    ),
    ...(variant && { variant }),
  };
}

export function logServiceIssueTileCtaClick(context: ServiceIssueTemplateContext) {
  const { analytics, ctaType } = context;
  // An empty code means the bill carries no issue, so the click is not logged as a service-issue
  // click.
  if (!getErrorCode(context)) return;
  void analytics?.logEvent(HOME_SERVICE_ISSUE_TILE_CLICKED, {
    object_type: ObjectType.CTA,
    ...getTileAnalyticsProperties(context),
    ...(ctaType && { cta_type: ctaType }),
  });
}

/**
 * Needs only the analytics client, so a card can log a click even when the bill has no issue code.
 */
export function logAccountStatusCtaClick(
  { analytics }: Pick<ServiceIssueTemplateContext, 'analytics'>,
  errorCode: string,
  ctaType?: string,
) {
  void analytics?.logEvent(HOME_ACCOUNT_STATE_CARD_CLICKED, {
    object_type: ObjectType.CTA,
    ...(ctaType && { cta_type: ctaType }),
    error_code: errorCode,
  });
}
