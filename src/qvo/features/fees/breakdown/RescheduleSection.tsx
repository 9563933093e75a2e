/*
 * Switches between a "Reschedule" link and the full `Reschedule` panel, with `isExpanded` as its
 * only state. The link expands the section, and cancelling or saving collapses it again. After a
 * save, control passes either to `handleContinueToMakePayment` or, with the new payment id, to
 * `updatePaymentId`. The steps are logged along the way, including each day that the panel
 * reports.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ObjectType, RescheduleEvents, TransactionDetailsEvent } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { ShownWhole } from '@qvo/design-system/page/ShownWhole';
import { PaymentDate } from '@qvo/features/reschedule/PaymentDate';
import { Reschedule, type RescheduleProps } from '@qvo/features/reschedule/Reschedule';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { getDateTimeFromISO, getDayFromDate } from '@qvo/utils/dates';

const { RESCHEDULE_CLICKED, TRANSACTION_DETAILS_CLICKED } = Analytics.Events;

export interface RescheduleSectionProps extends Pick<
  RescheduleProps,
  | 'installmentId'
  | 'userPaymentPublicId'
  | 'category'
  | 'dueDate'
  | 'newDate'
  | 'handleUpdateComparisonDate'
> {
  /**
   * Read for the initial state only; a later change neither opens nor closes the panel.
   */
  openRescheduleByDefault?: boolean;
  /** Awaited after a reschedule, which gives the payment a new id. */
  updatePaymentId?: (paymentDetailId: string) => Promise<void>;
  /** Called after a save instead of `updatePaymentId`. */
  handleContinueToMakePayment?: () => void;
}

/** The "Reschedule" link of a breakdown card and the panel that it expands to. */
export function RescheduleSection({
  installmentId,
  userPaymentPublicId,
  category,
  handleUpdateComparisonDate,
  dueDate,
  openRescheduleByDefault = false,
  updatePaymentId,
  handleContinueToMakePayment,
  newDate,
}: RescheduleSectionProps) {
  const { t } = useTranslation('transactionDetails');
  const { logEvent } = useAnalytics();
  const [isExpanded, setIsExpanded] = useState(openRescheduleByDefault);
  // 0 stands in when the due date yields no day, so the events still carry a number.
  const dueDay = getDayFromDate(dueDate) ?? 0;

  // `day` falls back to the due day; a day selected in the panel is passed explicitly. A payment
  // without a category is logged as a down payment.
  const log = (object_name: string, day = dueDay) =>
    void logEvent(RESCHEDULE_CLICKED, {
      object_name,
      day,
      transaction_category: category ?? PaymentStatusFullCategory.DOWN_PAYMENT,
    });

  // Uses a different event from the panel's, with the category in lower case. Without a category
  // the event is skipped, but the panel opens all the same.
  const expand = () => {
    if (category) {
      void logEvent(TRANSACTION_DETAILS_CLICKED, {
        object_name: TransactionDetailsEvent.RESCHEDULE,
        transaction_category: category.toLowerCase(),
      });
    }
    setIsExpanded(true);
  };
  const cancel = () => {
    log(RescheduleEvents.CANCEL);
    setIsExpanded(false);
  };
  // The panel stays open until `updatePaymentId` has finished. If that rejects, the last step
  // isn't reached and the panel remains expanded. With neither a handler nor an id, saving just
  // collapses it.
  const save = async (paymentDetailId?: string) => {
    log(ObjectType.PRIMARY_CTA);
    // The handler wins even when there is an id, and it isn't awaited.
    if (handleContinueToMakePayment) handleContinueToMakePayment();
    else if (paymentDetailId) await updatePaymentId?.(paymentDetailId);
    setIsExpanded(false);
  };

  // While collapsed, a `newDate` is shown above the link; once expanded, it goes to `Reschedule`
  // instead.
  if (!isExpanded) {
    return (
      <>
        {newDate && <PaymentDate isNew date={getDateTimeFromISO(newDate)} />}
        <LinkButton label={t('rescheduleCTA')} onPress={expand} testID="reschedule-button" />
      </>
    );
  }
  return (
    <ShownWhole>
      <Reschedule
        installmentId={installmentId}
        userPaymentPublicId={userPaymentPublicId}
        category={category}
        dueDate={dueDate}
        newDate={newDate}
        handleUpdateComparisonDate={handleUpdateComparisonDate}
        fullWidthMessage
        onSelectedDay={(day) => log(RescheduleEvents.DAY, day)}
        onCancel={cancel}
        onSave={save}
      />
    </ShownWhole>
  );
}
