/*
 * Shows the payment schedule as a card with the first and second payment, their amounts and the
 * day picker for the second one. The component keeps no selection itself: the chosen day, the
 * picker props, the autopay card and the submit props come from the parent. It only looks up the
 * amounts in `schedule` and owns the ref of the modal that explains the first payment.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { CalendarSolidIcon, CalendarUpdatedIcon, InfoCircleIcon } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { FirstPaymentInfoModal } from '../confirm/FirstPaymentInfoModal';
import type { Schedule, ScheduleLayoutProps } from './layout';
import { RepaymentDayPicker } from './RepaymentDayPicker';

const { stacks } = getTheme().spacing;
/**
 * The categories behind the two rows: the down payment is the first payment, the repayment the
 * second.
 */
const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
/** The picker is narrower inside the card. */
const CENTER_OFFSET = 145;

interface PaymentProps {
  icon?: ReactNode;
  title: string;
  /**
   * Already formatted. It is undefined when the schedule has no payment of that category, and the
   * row then shows no figure.
   */
  amount?: string;
  subtitle: string;
  /**
   * Sits beside the subtitle. Only the first payment passes it, for the button that opens the
   * explanation.
   */
  info?: ReactNode;
}

/**
 * The icon column is sized to its content and the amount stands outside the text column, so a
 * missing amount leaves the title and subtitle where they are.
 */
const Payment = ({ icon, title, amount, subtitle, info }: PaymentProps) => (
  <Columns space={stacks.spacing_50} alignY="top">
    <Column sizing="content">{icon}</Column>
    <Column>
      <Typography type="header.sm">{title}</Typography>
      <Stack horizontal space={stacks.spacing_25} align="center">
        <Typography type="body.md" color="tokens.text.subdued">
          {subtitle}
        </Typography>
        {info}
      </Stack>
    </Column>
    <Typography type="number">{amount}</Typography>
  </Columns>
);

/** The layout with the amount of each payment. */
export function AmountsSchedule({
  isOrvaVozezare,
  selectedDay,
  picker,
  autopayCard,
  submit,
  schedule,
}: ScheduleLayoutProps & { schedule: Schedule }) {
  const { t } = useTranslation('customizeYourSchedule');
  // The info button in the first row and the modal below the card share this ref; `openModal`
  // works on the modal that receives it.
  const { modalRef, openModal } = useModalRef();
  // Uses the first payment of the wanted category and does not add up several. With no payments
  // loaded, or none that matches, the result is undefined and nothing is formatted. The check is
  // on the payment object, so a total of 0 still goes through the formatter.
  const getTotal = (wanted: PaymentStatusFullCategory) => {
    const payment = schedule.payments?.find(({ category }) => category === wanted);
    return payment && formatDollarAmount(payment.totalAmountCents);
  };

  // Both rows and the picker stay on the screen when `schedule.payments` is missing; `NotLoaded`
  // then appears between the rows and the amounts are blank. The second subtitle names the day
  // once one is selected and asks for a date before that. `isOrvaVozezare` changes the wording
  // twice, in the first subtitle and in the modal, whose description is otherwise left undefined.
  // `picker` and `submit` are spread before the props set here, so the centre offset, test ids and
  // button label from this layout win over values from the parent.
  return (
    <Page testID="customize-schedule-variant-page">
      <Page.Content>
        <Stack space={stacks.spacing_100} paddingBottom={stacks.spacing_100}>
          <LargeHeading title={t('variantTitle')} Icon={CalendarSolidIcon} />
          <Surface
            variant="outlined"
            radius="xxxl"
            padding={stacks.spacing_100}
            testID="payment-schedule-card"
          >
            <Stack space={stacks.spacing_100}>
              <Payment
                icon={<CalendarUpdatedIcon width={24} height={24} />}
                title={t('firstPayment')}
                amount={getTotal(DOWN_PAYMENT)}
                subtitle={t(isOrvaVozezare ? 'chargedAfterYouSubmitRent' : 'whenRentIsDue')}
                info={
                  <IconButton
                    size="sm"
                    Icon={InfoCircleIcon}
                    accessibilityLabel={t('common:moreInfoButtonLabel')}
                    testID="first-payment-card-info-icon"
                    onPress={openModal}
                  />
                }
              />
              <Divider />
              {!schedule.payments && <NotLoaded reads={[schedule]} />}
              <Payment
                icon={<CalendarUpdatedIcon width={24} height={24} />}
                title={t('secondPayment')}
                amount={getTotal(REPAYMENT)}
                subtitle={
                  selectedDay
                    ? `${ordinalSuffixFor(selectedDay)} ${t('ofTheMonth')}`
                    : t('variantChooseDate')
                }
              />
              <Typography align="center">{t('dayOfTheMonth')}</Typography>
              <RepaymentDayPicker
                {...picker}
                scrollCenterOffset={CENTER_OFFSET}
                testID="variant-payment-day-picker"
                nudgeTestID="variant-nudge-container"
              />
            </Stack>
          </Surface>
          {autopayCard}
        </Stack>
        <FirstPaymentInfoModal
          ref={modalRef}
          description={isOrvaVozezare ? t('firstPaymentInfoModal.descriptionOA') : undefined}
        />
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          {...submit}
          testID="variant-confirm-button"
          label={t('variantConfirmButton')}
        />
      </Page.Footer>
    </Page>
  );
}
