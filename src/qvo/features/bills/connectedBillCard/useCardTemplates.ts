/*
 * Connects the template tables to a bill and hands components values that are ready to render.
 * Both hooks derive the day count from the due date, match a context against their table and
 * prepare the placeholder values for the translations. The template's functions are resolved here,
 * so components never see the context they need.
 */
import { getTheme } from '@qvo/design-system/theme/theme';
import { DateTime, formatLocalDate } from '@qvo/utils/dates';
import { formatToCurrencyWithCents } from '@qvo/utils/money';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { toDayCountValues, useDaysUntilDue } from '../hub/useDaysUntilDue';
import { bottomPaneTemplates, connectedBillCardTemplates, type BillCardInputs } from './templates';

/**
 * Zero is treated like a missing amount and gives undefined, not a formatted zero.
 */
const formatCents = (cents?: number | null) =>
  cents ? formatToCurrencyWithCents(cents) : undefined;

/**
 * The placeholders that the tile and the pane have in common; useBottomPaneTemplate adds two more.
 */
const getTextValues = (inputs: BillCardInputs, daysUntilDue: number | undefined) => ({
  ...toDayCountValues(daysUntilDue),
  previousBalanceAmount: formatCents(inputs.previousBalanceCents),
  previousPaidDate: formatLocalDate(inputs.previousPaidDate),
  dueDate: formatLocalDate(inputs.bill.billDueDate),
});

export function useConnectedBillCardTemplate(inputs: BillCardInputs) {
  const daysUntilDue = useDaysUntilDue(inputs.bill.billDueDate);
  const context = { ...inputs, daysUntilDue, colors: getTheme().colors.tokens };
  const { template, errors } = matchTemplate(context, connectedBillCardTemplates, []);
  // Kept in a constant so that TypeScript still knows it is defined inside the callback below.
  const onSecondaryCtaPress = template?.onSecondaryCtaPress;

  // Without a match the tile is pressable and shows its chevron, while the template's other fields
  // are undefined.
  return {
    translationNamespace: template?.namespace,
    translationOptions: getTextValues(inputs, daysUntilDue),
    subheader: template?.subheader,
    pillData: template?.pillData?.(context),
    hideBalance: template?.hideBalance,
    mutedBalance: template?.mutedBalance?.(context),
    isLoading: template?.isLoading,
    onSecondaryCtaPress: onSecondaryCtaPress && (() => onSecondaryCtaPress(context)),
    secondaryCtaLabel: template?.secondaryCtaLabel,
    pressable: template?.pressable ?? true,
    hideChevron: template?.hideChevron ?? false,
    errors,
    context,
  };
}

export function useBottomPaneTemplate(inputs: BillCardInputs) {
  const { bill } = inputs;
  const daysUntilDue = useDaysUntilDue(bill.billDueDate);
  // A bill without a paid date uses the current time, so the text then names today. The two extra
  // values go to the translations and play no part in the matching.
  return {
    bottomPane: matchTemplate({ ...inputs, daysUntilDue }, bottomPaneTemplates, []).template,
    translationOptions: {
      ...getTextValues(inputs, daysUntilDue),
      paidDate: formatLocalDate(bill.billPaidDate ?? DateTime.now().toISO()),
      actualAmount: formatCents(bill.actualBalance),
    },
  };
}
