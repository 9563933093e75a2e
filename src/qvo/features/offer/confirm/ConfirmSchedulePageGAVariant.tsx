/*
 * Shows the payment schedule as rows in one outlined card, in the order given by sortByDueDate.
 * The payments come from the payment status query and not from props. A payment's category decides
 * its label and subtext, and a down payment also gets an info button that opens a sheet about the
 * first payment. The sheet's texts depend on whether the user pays in full and on the account
 * type.
 */
import { useTranslation } from 'react-i18next';

import { InfoCircleIcon } from '@qvo/assets/icons';
import { AnimatedIconButton } from '@qvo/design-system/buttons/AnimatedIconButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatDollarAmount } from '@qvo/utils/money';

import { FirstPaymentInfoModal } from './FirstPaymentInfoModal';
import { getOrdinalDay, sortByDueDate } from './scheduleRows';
import { ScheduleRow } from './ScheduleRow';

const { stacks } = getTheme().spacing;
const { DOWN_PAYMENT, MMF, REPAYMENT } = PaymentStatusFullCategory;
const USUAL_REPAYMENT_DAY = 18;

/** Overrides for the first payment sheet's default texts. */
function useFirstPaymentTexts(isPif: boolean, isOrvaVozezare: boolean) {
  const { t } = useTranslation('customizeYourSchedule');
  // Paying in full is tested first, so it wins over the account type. It is also the one case that
  // adds a secondary button.
  if (isPif) {
    return {
      title: t('firstPaymentInfoModal.pif.title'),
      description: t('firstPaymentInfoModal.pif.description'),
      primaryButtonText: t('firstPaymentInfoModal.pif.cta'),
      secondaryButtonText: t('firstPaymentInfoModal.pif.secondaryCta'),
      secondaryButtonAsLink: true,
    };
  }
  // Texts that are left out fall back to the sheet's own. This account type changes the
  // description but keeps the default title and button, and an empty object changes nothing.
  return isOrvaVozezare ? { description: t('firstPaymentInfoModal.descriptionOA') } : {};
}

export function ConfirmSchedulePageGAVariant({ isPif = false }: { isPif?: boolean }) {
  const { t } = useTranslation('confirmSchedule');
  const { billerAccountPublicId, isOrvaVozezare } = useAccount();
  // The parent has already fetched the schedule.
  const { payments = [] } = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
    { refetchOnMount: false },
  );
  const { modalRef, openModal } = useModalRef();
  const firstPaymentTexts = useFirstPaymentTexts(isPif, isOrvaVozezare);

  // The result is spread into ScheduleRow, so its keys have to be that component's prop names. The
  // label is undefined when the payment has no displayItems.
  const describe = ({ category, displayItems, displayTitle, dueDate }: PaymentStatusFull) => {
    const label = displayItems?.ordinalLabel;
    switch (category) {
      // i18next appends the context to the key, so "DDA" selects the variant of this text ending
      // in _DDA, and undefined selects the plain one.
      case DOWN_PAYMENT:
        return {
          label: isPif ? t('pif.rentPaymentLabel') : label,
          subtext: t('confirmScheduleRentPaymentFirstPaymentLabel', {
            context: isOrvaVozezare ? 'DDA' : undefined,
          }),
        };
      // The fee's label comes from the translations, not from the payment, and its subtext is
      // dropped when the user pays in full.
      case MMF:
        return {
          label: t('ga.membershipLabel'),
          subtext: isPif ? undefined : t('confirmScheduleMembershipFeeSubtext'),
        };
      case REPAYMENT:
        return {
          label,
          subtext: t('ga.confirmScheduleRepaymentSubtext', {
            ordinalDate: getOrdinalDay(dueDate, USUAL_REPAYMENT_DAY),
          }),
        };
      // A category without its own case still gets a row, with the texts that came with the
      // payment.
      default:
        return { label, subtext: displayTitle };
    }
  };

  // The index in keys and test IDs is the place after sorting, not the place in the server's
  // answer. Without payments the card is drawn with no rows.
  return (
    <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
      <Stack space={stacks.spacing_100}>
        {sortByDueDate(payments).map((payment, index) => (
          <ScheduleRow
            key={index}
            {...describe(payment)}
            category={payment.category}
            amount={formatDollarAmount(payment.totalAmountCents)}
            testID={`schedule-row-${index}`}
            info={
              payment.category === DOWN_PAYMENT && (
                <AnimatedIconButton
                  icon={InfoCircleIcon}
                  testID="first-payment-info-icon"
                  accessibilityLabel="Button"
                  accessibilityHint="Learn more about first payment"
                  onPress={openModal}
                />
              )
            }
          />
        ))}
      </Stack>
      <FirstPaymentInfoModal ref={modalRef} {...firstPaymentTexts} />
    </Surface>
  );
}
