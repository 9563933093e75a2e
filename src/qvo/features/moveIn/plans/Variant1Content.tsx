/*
 * Shows the plans as a row of tiles, followed by a nudge message and a card with the costs of the
 * selected plan. Selection lives in the parent: a tile press reports its index, and the parent
 * passes the new index back, which moves the highlight and swaps the nudge and card together. The
 * plan type ties the parts together, as it picks the translation keys, the nudge icon and whether
 * the loan rows appear. A breakdown without a type is treated as FULL throughout.
 */
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { BanknotesIcon, CalendarIcon, WalletIcon, type Drawing } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Tiles } from '@qvo/design-system/layout/Tiles';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { formatDollarAmount } from '@qvo/utils/money';
import type { InstallmentPlanBreakdown } from '@qvo/features/fees/useGetInstallmentPlanBreakdown';
import { getRepaymentAmount } from '@qvo/features/fees/usePaymentLoanDurationBreakdownProps';

import {
  PaymentLoanDurationLabeledItem,
  PaymentLoanDurationLabeledItemIcon,
} from './PaymentLoanDurationLabeledItem';
import type { PlanLayoutProps } from './planLayout';
import { SelectorContainer } from './SelectorContainer';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const { FULL } = PaymentStatusFullInstallmentPlanType;

/**
 * Types missing here, FULL among them, fall back to BanknotesIcon in PlanNudge.
 */
const nudgeIcons: Partial<Record<PaymentStatusFullInstallmentPlanType, Drawing>> = {
  '6M': CalendarIcon,
  '3M': WalletIcon,
};

interface TileProps {
  breakdown: InstallmentPlanBreakdown;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * One radio tile with the plan's title and repayment amount. The type becomes part of the test ID
 * and of both translation keys, so a new plan type needs its own entry under titles and
 * repaymentAmountSuffixes, and one under nudges for PlanNudge.
 */
function PlanTile({ breakdown, isSelected, onPress }: TileProps) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  const type = breakdown.installmentPlanType ?? FULL;
  return (
    <SelectorContainer isSelected={isSelected}>
      <Pressable
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={onPress}
        testID={`variant-1-content-${type}-item`}
      >
        <Stack
          space={stacks.spacing_25}
          padding={stacks.spacing_75}
          background={isSelected ? 'tokens.surface.brand' : undefined}
        >
          <Typography type="body.md" align="center">
            {t(`planBreakdowns.variant1.titles.${type}`)}
          </Typography>
          <Typography type="body.md.bold" align="center">
            {formatDollarAmount(getRepaymentAmount(breakdown))}
            {t(`planBreakdowns.variant1.repaymentAmountSuffixes.${type}`)}
          </Typography>
        </Stack>
      </Pressable>
    </SelectorContainer>
  );
}

/**
 * Reads its text from the nudges translations by plan type. It sits below the tiles and has no
 * press handler, so it informs without changing the selection.
 */
function PlanNudge({ type }: { type: PaymentStatusFullInstallmentPlanType }) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  const Icon = nudgeIcons[type] ?? BanknotesIcon;
  return (
    <Columns
      space={stacks.spacing_50}
      alignY="center"
      padding={stacks.spacing_75}
      background="tokens.surface.brand.subdued"
      radius="lg"
    >
      <Icon width={24} height={24} color={tokens['action.primary']} />
      <Column>
        <Typography type="body.md">{t(`planBreakdowns.variant1.nudges.${type}`)}</Typography>
      </Column>
    </Columns>
  );
}

/**
 * Builds up to three rows, with the divider coming from the Stack. A loan can show what is due
 * today, the monthly payment and the total. A plan paid in full shows just the amount due today,
 * since both other rows depend on isLoan. The subtexts come from the short fee fields rather than
 * from subtext, and are left-aligned so that fee and fee2 share one line, such as "origination fee
 * | 35.99% APR".
 */
function PlanCard({ dueToday, monthlyPayment, total, isLoan }: Rows) {
  return (
    <Box
      padding={stacks.spacing_100}
      background="tokens.background.lighter"
      border="tokens.border.subdued"
      radius="xl"
    >
      <Stack space={stacks.spacing_75} divider={<Divider />}>
        {dueToday && (
          <PaymentLoanDurationLabeledItem
            size="sm"
            subtextAlign="left"
            icon={PaymentLoanDurationLabeledItemIcon.BANK_NOTES}
            label={dueToday.label}
            amount={dueToday.amount}
            subtext={dueToday.fee}
          />
        )}
        {isLoan && monthlyPayment && (
          <PaymentLoanDurationLabeledItem
            size="sm"
            subtextAlign="left"
            icon={PaymentLoanDurationLabeledItemIcon.CALENDAR}
            label={monthlyPayment.label}
            amount={monthlyPayment.amount}
            subtext={monthlyPayment.fee}
            subtext2={monthlyPayment.fee2}
          />
        )}
        {isLoan && (
          <PaymentLoanDurationLabeledItem
            size="sm"
            subtextAlign="left"
            icon={PaymentLoanDurationLabeledItemIcon.FULL_BILL}
            label={total.label}
            amount={total.amount}
          />
        )}
      </Stack>
    </Box>
  );
}
/**
 * Picks the three amounts from the breakdown so that the caller can spread a whole breakdown into
 * PlanCard. isLoan is added because the breakdown alone does not carry it as a flag.
 */
type Rows = Pick<InstallmentPlanBreakdown, 'dueToday' | 'monthlyPayment' | 'total'> & {
  isLoan: boolean;
};

/** One tile per plan, with the selected plan's breakdown below. */
export function Variant1Content({
  planBreakdowns,
  selectedPlanBreakdownIndex = 0,
  onPressPlanBreakdown,
}: PlanLayoutProps) {
  // The index defaults to 0, so the first plan counts as selected when the parent passes none. An
  // empty list, or an index past its end, leaves shown undefined and the whole layout renders
  // nothing, which also keeps Tiles from being asked for zero columns.
  const shown = planBreakdowns[selectedPlanBreakdownIndex];
  if (!shown) return null;
  const type = shown.installmentPlanType ?? FULL;
  // The number of columns equals the number of plans, so the tiles share a single row. The index
  // handed to onPressPlanBreakdown is the position in planBreakdowns, the same numbering that
  // selectedPlanBreakdownIndex uses.
  return (
    <Stack space={stacks.spacing_100}>
      <Tiles columns={planBreakdowns.length} space={stacks.spacing_50}>
        {planBreakdowns.map((breakdown, index) => (
          <PlanTile
            key={breakdown.installmentPlanType}
            breakdown={breakdown}
            isSelected={index === selectedPlanBreakdownIndex}
            onPress={() => onPressPlanBreakdown(index)}
          />
        ))}
      </Tiles>
      <PlanNudge type={type} />
      <Typography type="section.title">Your payment plan</Typography>
      <PlanCard {...shown} isLoan={type !== FULL} />
    </Stack>
  );
}
