/*
 * Maps a bill to the look of its balance section: status text, icon, colours and which parts are
 * hidden. Each entry in the table pairs a matches test with the fields it sets, and
 * getBalanceSectionTemplate returns the entry that matchTemplate picks.
 */
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import {
  matchTemplate,
  type Template,
  type TemplateTable,
} from '@qvo/utils/templates/matchTemplate';

type Bill = MultiBillStatus | undefined;

interface StatusTemplate extends Template<Bill> {
  /** Under `balance.status` in `billerDetails`. */
  statusKey?: string;
  icon?: 'hourglass' | 'checkmark-green' | 'info-gray';
  balanceColor?: ColorPath;
  statusColor?: 'text.default' | 'text.subdued';
  showNotAvailable?: boolean;
  hideDueDate?: boolean;
  isPaid?: boolean;
}

/**
 * Builds a test for one status. With no bill the optional chaining yields undefined, which equals
 * no status, so an undefined bill matches none of these entries.
 */
const hasStatus = (status: MultiBillStatusBillStatusGeneral) => (bill: Bill) =>
  bill?.billStatusGeneral === status;

const balanceSectionStatusTemplates: TemplateTable<StatusTemplate> = {
  BILLER_DISCONNECTED: {
    // This test reads serviceIssueCode while the other entries read billStatusGeneral, so a
    // disconnected bill can also satisfy one of those, for example when it is COMPLETE as well.
    matches: (bill) =>
      bill?.serviceIssueCode === MultiBillStatusServiceIssueCode.BILLER_DISCONNECTED_MULTI_BILL,
    statusKey: 'disconnected',
    icon: 'info-gray',
    balanceColor: 'tokens.text.disabled',
    showNotAvailable: true,
    hideDueDate: true,
  },
  PROCESSING: {
    matches: hasStatus(MultiBillStatusBillStatusGeneral.SUBMITTED),
    statusKey: 'processing',
    icon: 'hourglass',
    hideDueDate: true,
  },
  PAID: {
    matches: hasStatus(MultiBillStatusBillStatusGeneral.COMPLETE),
    statusKey: 'paid',
    icon: 'checkmark-green',
    balanceColor: 'tokens.text.subdued',
    hideDueDate: true,
    isPaid: true,
  },
  NOT_POSTED: {
    matches: hasStatus(MultiBillStatusBillStatusGeneral.NOT_AVAILABLE),
    statusKey: 'notPosted',
    icon: 'info-gray',
    balanceColor: 'tokens.text.subdued',
    statusColor: 'text.subdued',
    hideDueDate: true,
  },
  AVAILABLE: { matches: hasStatus(MultiBillStatusBillStatusGeneral.AVAILABLE) },
};

/**
 * With no match the result is an empty object, so callers can destructure it without a check.
 * Partial is needed because that object lacks matches.
 */
export const getBalanceSectionTemplate = (bill: Bill): Partial<StatusTemplate> =>
  matchTemplate(bill, balanceSectionStatusTemplates, []).template ?? {};
