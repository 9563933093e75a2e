/*
 * Chooses the banner at the top of the bill's page from its suspension, its service issue and its
 * payment status. The chosen entry holds text keys and a severity, not finished text: the screen
 * hands them to ServiceIssueLight together with the biller's name.
 */
import { ServiceIssueLightSeverity } from '@qvo/features/serviceIssues/ServiceIssueLightSeverity';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import {
  matchTemplate,
  type Template,
  type TemplateTable,
} from '@qvo/utils/templates/matchTemplate';

interface BannerContext {
  bill?: MultiBillStatus;
  isSuspended: boolean;
}

interface BannerTemplate extends Template<BannerContext> {
  /**
   * The namespace in which messageKey is looked up. The entries draw on two different ones, so the
   * two fields must change together.
   */
  namespace: string;
  messageKey: string;
  severity: ServiceIssueLightSeverity;
}

/**
 * The tests read three separate values, so more than one can hold at once, as with a suspended
 * bill that is also SUBMITTED.
 */
const billerDetailsBannerTemplates: TemplateTable<BannerTemplate> = {
  SUSPENDED: {
    matches: ({ isSuspended }) => isSuspended,
    namespace: 'paymentCard',
    messageKey: 'bottomPane.suspended',
    severity: ServiceIssueLightSeverity.WARNING,
  },
  BP_FAILED: {
    matches: ({ bill }) =>
      bill?.serviceIssueCode === MultiBillStatusServiceIssueCode.BILL_PAYMENT_ISSUE,
    namespace: 'paymentCard',
    messageKey: 'bottomPane.bpFailed',
    severity: ServiceIssueLightSeverity.WARNING,
  },
  PAYMENT_PROCESSING: {
    matches: ({ bill }) => bill?.billStatusGeneral === MultiBillStatusBillStatusGeneral.SUBMITTED,
    namespace: 'billerDetails',
    messageKey: 'balance.banner.processing',
    severity: ServiceIssueLightSeverity.INFO,
  },
};

export const getBannerTemplate = (context: BannerContext) =>
  matchTemplate(context, billerDetailsBannerTemplates, []).template;
