/*
 * Chooses which tables of issue templates apply to a rent or other product and merges them into
 * one. The order of keys in the merged object is the priority, so the order of the spreads decides
 * which issue wins. A suspension or a product other than split rent replaces the whole set, while
 * an overdue membership is put in front of whatever was chosen.
 */
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';

import { blockedServiceIssueTemplate } from '../templates/blockedServiceIssueTemplate';
import { commonServiceIssueTemplate } from '../templates/commonServiceIssueTemplate';
import { extendedBpWindowServiceIssueTemplates } from '../templates/extendedBpWindowServiceIssueTemplates';
import { moveInServiceIssueTemplate } from '../templates/moveInServiceIssueTemplate';
import { oaServiceIssueTemplate } from '../templates/oaServiceIssueTemplate';
import { p2pServiceIssueTemplate } from '../templates/p2pServiceIssueTemplate';
import type { ServiceIssueTable } from '../templates/ServiceIssueTemplate';

interface Situation {
  isIvSuspended: boolean;
  categoryType?: ProductConnectionCategoryType;
  integrationType: BillStatusIntegrationType;
  isMembershipOverdue?: boolean;
}

/** The rows that apply, in priority order. */
export function getServiceIssueTemplates(situation: Situation): ServiceIssueTable {
  const templates = getProductTemplates(situation);
  if (!situation.isMembershipOverdue) return templates;
  const overdue: ServiceIssueTable = {
    MMF_ENFORCEMENT_OVERDUE: commonServiceIssueTemplate.MMF_ENFORCEMENT_OVERDUE,
  };
  // A key keeps the position where it was first inserted. The overdue row therefore stays in front
  // even when the product's tables contain the same key, which then only sets its value again.
  return { ...overdue, ...templates };
}

function getProductTemplates(situation: Situation): ServiceIssueTable {
  if (situation.isIvSuspended) return blockedServiceIssueTemplate;
  // A category that is still undefined takes this branch as well.
  if (situation.categoryType !== ProductConnectionCategoryType.SPLIT_RENT) {
    return moveInServiceIssueTemplate;
  }
  return {
    ...extendedBpWindowServiceIssueTemplates,
    ...getIntegrationTemplates(situation.integrationType),
    ...commonServiceIssueTemplate,
  };
}

function getIntegrationTemplates(integrationType: BillStatusIntegrationType): ServiceIssueTable {
  switch (integrationType) {
    case BillStatusIntegrationType.P2P:
      return p2pServiceIssueTemplate;
    case BillStatusIntegrationType.VIRTUAL_CARD:
    case BillStatusIntegrationType.STANDARD_DDA:
    case BillStatusIntegrationType.EARLY_PAY_DDA:
      return oaServiceIssueTemplate;
    default:
      // An integration without rows of its own still gets the extended-window and common ones
      // around this spread.
      return {};
  }
}
