/*
 * Lays out the review page: the rent, one card per payment, and a footer button that continues.
 * Amount, payments and callbacks come from the parent, while the month, the integration type and
 * the bill's end date are read from the bill status. `isFullOrvaUser` adds a subtext, changes the
 * button's label and turns off rescheduling on the cards.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusIntegrationType, useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatToDollarAmount } from '@qvo/utils/money';

import { ScheduledPaymentCard } from './ScheduledPaymentCard';
import type { RepaymentDate } from './useRepaymentDate';

const { stacks } = getTheme().spacing;

interface ReviewPaymentsContentProps {
  /** In cents. */
  amount?: number;
  /**
   * Drawn in the order given, without sorting or filtering.
   */
  payments: readonly PaymentStatusFull[];
  isFullOrvaUser: boolean;
  /**
   * The same object goes to every card, and the parent reads the shown date from it when the
   * footer button is pressed.
   */
  repaymentDate: RepaymentDate;
  /**
   * Affects the footer button only; the edit link stays usable.
   */
  isBusy: boolean;
  onContinue: () => void;
  onEditRent: () => void;
}

export function ReviewPaymentsContent({
  amount,
  payments,
  isFullOrvaUser,
  repaymentDate,
  isBusy,
  onContinue,
  onEditRent,
}: ReviewPaymentsContentProps) {
  const { t } = useTranslation('reviewPayments');
  const { month, integrationType, data: bill } = useBillStatus();
  // For P2P the edit link is left out, and the amount is centered because nothing stands opposite
  // it.
  const canEdit = integrationType !== BillStatusIntegrationType.P2P;

  // The amount is compared with `undefined`, so a rent of 0 is formatted and only an unknown one
  // shows the spinner. A long amount gives way to the edit link by shrinking its font on a single
  // line. Cards are keyed by position: after a refetch, the card in a given place is reused for
  // whatever payment is now there.
  return (
    <Page backgroundColor="dark" testID="review-payments">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title">{t('title')}</Typography>
          {isFullOrvaUser && <Typography>{t('fullOrvaSubtext')}</Typography>}
          <Typography type="label">{t('inputLabel', { month })}</Typography>
          <Surface radius="xxxl" padding={stacks.spacing_100}>
            <Columns
              space={stacks.spacing_100}
              alignX={canEdit ? 'between' : 'center'}
              alignY="center"
            >
              {amount === undefined ? (
                <LoadingSpinner size="sm" color="light" />
              ) : (
                <Typography
                  type="hero.lg.number"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={{ flexShrink: 1 }}
                >
                  {formatToDollarAmount(amount)}
                </Typography>
              )}
              {canEdit && (
                <LinkButton
                  label={t('editInputText')}
                  subject={t('inputLabel', { month })}
                  onPress={onEditRent}
                  testID="edit-rent-amount-button"
                />
              )}
            </Columns>
          </Surface>
          <Typography type="label">{t('transactionBreakdownHeader')}</Typography>
          {payments.map((payment, index) => (
            <ScheduledPaymentCard
              key={index}
              payment={payment}
              bpEndDate={bill?.bpEndDate}
              canReschedule={!isFullOrvaUser}
              repaymentDate={repaymentDate}
            />
          ))}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button
          label={t(isFullOrvaUser ? 'fullOrvaButtonCta' : 'buttonCta')}
          loading={isBusy}
          onPress={onContinue}
          testID="review-payments-cta"
        />
      </Page.Footer>
    </Page>
  );
}
