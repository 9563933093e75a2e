/*
 * Writes out an explanation for each kind of fee that `getDescribedFees` finds in a payment. That
 * function settles which fees appear and in what order, while the component holds the wording in a
 * table keyed by `DescribedFee`. `FeeDetailsModal` shows the result in its sheet.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

import { useFeeNamingContext } from '../useFeeNamingContext';
import { getDescribedFees, isMembershipFee, type DescribedFee } from './feeRules';

const { stacks } = getTheme().spacing;

interface FeeDescriptionsProps {
  lineItems: readonly LineItem[];
  /**
   * Put into the subtitles as given, with no rounding here. `billPaymentFee` also goes to
   * `getDescribedFees`, along with the line items.
   */
  feePercentages: { interestRate: number; billPaymentFee: number; creditCardFee: number };
  isMultiBill: boolean;
}

export function FeeDescriptions({ lineItems, feePercentages, isMultiBill }: FeeDescriptionsProps) {
  const { t } = useTranslation('feeBreakdown');
  // The membership texts live in another namespace, under the same keys that
  // `MonthlyMembershipFeeModal` uses, so a change of wording shows in both places.
  const { t: tMembership } = useTranslation('rentAndPayment');
  const { feeNamingContext: context } = useFeeNamingContext();
  const { interestRate, billPaymentFee, creditCardFee } = feePercentages;

  // The `Record` type makes the compiler demand an entry for a new `DescribedFee`. The whole table
  // is built on each render, including texts for fees that this payment lacks, so the membership
  // amount can be `undefined` here.
  const texts: Record<DescribedFee, { heading: string; subtitle?: string; body: string }> = {
    PROPERTY_PASSTHROUGH_FEE_MODAL: {
      heading: t('modal.passthroughFee'),
      body: t('modal.passthroughFeeDescription'),
    },
    PERIODIC_FEE_MODAL: {
      heading: t('modal.interestRate'),
      subtitle: t('modal.interestRateSubtitle', { interestRatePercentage: interestRate }),
      body: t('modal.interestRateDescription'),
    },
    CREDIT_CARD_MODAL: {
      heading: t('modal.creditCardFeeTitle'),
      subtitle: t('modal.creditCardFeeSubtitle', { creditCardFeePercentage: creditCardFee }),
      body: t('modal.creditCardFeeDescription'),
    },
    DEBIT_CARD_MODAL: {
      heading: t('modal.billPaymentFee', { context }),
      subtitle: t('modal.billPaymentFeeSubtitle', {
        context: isMultiBill ? 'bill' : undefined,
        billPaymentFeePercentage: billPaymentFee,
      }),
      body: t('modal.billPaymentFeeDescription'),
    },
    MEMBERSHIP_FEE: {
      heading: tMembership('monthlyMembershipFeeModalHeader'),
      body: tMembership('monthlyMembershipFeeModalFeeExplanation', {
        monthlyMembershipFeeAmount: formatDollarAmount(
          lineItems.find(isMembershipFee)?.amountCents,
        ),
      }),
    },
  };

  // A fee without a subtitle, such as the passthrough fee, shows its heading alone. The index is
  // enough as a key, since these paragraphs hold no state.
  return getDescribedFees(lineItems, billPaymentFee).map((fee, index) => (
    <Stack key={index} space={stacks.spacing_25}>
      <Typography>
        <Typography type="body.bold">{texts[fee].heading}</Typography> {texts[fee].subtitle}
      </Typography>
      <Typography type="body.md">{texts[fee].body}</Typography>
    </Stack>
  ));
}
