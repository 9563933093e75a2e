/*
 * Shows a bill whose payment needs attention, with the reason, the amount owed and ways to pay or
 * change the card. One function picks the due payment, both from the rows on screen and again from
 * freshly read rows when the user presses pay. If the rows have loaded and none is due, the page
 * says so and the same button leads to the bill's details. While the rows are missing, the page
 * shows their loading state in place of the amount.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ConnectedBillCard } from '@qvo/features/bills/ConnectedBillCard';
import { useBillerImageUrls } from '@qvo/features/bills/useBillerImageUrls';
import { Trans } from '@qvo/locales/Trans';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import type {
  MultiBillStatus,
  PaymentStatusFull,
  WalletCard,
} from '@qvo/providers/api/codegen/models';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { formatDollarAmount } from '@qvo/utils/money';
import { isLatestTransactionFailed, PAYMENT_FAILURES } from '@qvo/utils/payments';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { isPastDue } from '@qvo/utils/payments/isPayable';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { capitalizeFirstLetter } from '@qvo/utils/text';
import { cardTypeByPaymentMethodType } from '@qvo/features/serviceIssues/cardTypeByPaymentMethodType';

import { openMakePayment } from '../shared/billRoutes';
import { useBillPaymentRows } from '../shared/useBillPaymentRows';

const { stacks } = getTheme().spacing;

/** Every other code counts as insufficient funds. */
const CARD_ISSUES: readonly (string | undefined)[] = [
  MultiBillStatusServiceIssueCode.UPDATE_DEBIT_CARD,
  MultiBillStatusServiceIssueCode.DEFAULT_PAYMENT_FAILURE,
];

/** The card that the payment was tried with, else the default card. */
function getCardLabel(payment: PaymentStatusFull | undefined, defaultCard: WalletCard | undefined) {
  if (!payment?.paymentMethod) {
    return `${capitalizeFirstLetter(defaultCard?.cardType ?? '')} ${defaultCard?.cardMask ?? ''}`;
  }
  // The method recorded on the payment wins over the default card, which may have been changed
  // since. A type missing from the lookup table reads "card", and no type at all leaves that part
  // empty.
  const { paymentMethodType, paymentMethodId = '' } = payment.paymentMethod;
  const type = paymentMethodType ? (cardTypeByPaymentMethodType[paymentMethodType] ?? 'card') : '';
  return `${capitalizeFirstLetter(type)} ${paymentMethodId}`;
}

/** The payment that the card was declined for, else one that is overdue; none once all is paid. */
function findDuePayment(payments: readonly PaymentStatusFull[], bill: MultiBillStatus) {
  // Completed payments are dropped before any test, so an old failure on a payment since completed
  // can't be picked.
  const open = payments.filter(({ status }) => status !== PaymentStatusFullStatus.COMPLETE);
  const isFirst = ({ category }: PaymentStatusFull) =>
    category === PaymentStatusFullCategory.DOWN_PAYMENT;
  // The order sets the priority. If the repayment is overdue and the down payment's last
  // transaction failed, the down payment is returned. The open down payment is the last resort,
  // used just for the codes in PAYMENT_FAILURES; with any other code the result is undefined,
  // which means nothing is due.
  return (
    open.find(isLatestTransactionFailed) ??
    open.find(isPastDue) ??
    (PAYMENT_FAILURES.includes(bill.serviceIssueCode) ? open.find(isFirst) : undefined)
  );
}

/** Explains why a bill's payment failed, and offers to pay now or change the card. */
export function ActionNeededScreen() {
  const { t } = useTranslation('actionNeeded');
  const { billerAccountPublicId } = useTextParams();
  const status = useMultiBillStatus(billerAccountPublicId);
  const { bill } = status;
  const { iconRound40 = '' } = useBillerImageUrls(bill?.billerId, bill?.aggregateId);
  const read = useBillPaymentRows(billerAccountPublicId);
  const { payments } = read;
  const { data: cards } = useGetCards();
  const readNow = useReadNow();

  // Has to stay below the hooks, which must run in the same order on every render. From here on
  // the bill is defined.
  if (!bill) return <BillNotLoaded reads={[status]} />;

  const payment = findDuePayment(payments, bill);
  // Requires loaded rows, because an empty list before the first read would otherwise be announced
  // as nothing due.
  const isNothingDue = Boolean(read.data) && !payment;
  // Used as a key prefix: UPDATE_DEBIT_CARD reads "cardIssue.description", while a bill without a
  // code reads "insufficientFunds.description".
  const issue = CARD_ISSUES.includes(bill.serviceIssueCode) ? 'cardIssue' : 'insufficientFunds';
  // Goes to both the payment and the card screen; a bill without a balance passes 0.
  const rentAmount = bill.actualBalance ?? 0;

  const openDetails = () =>
    router.dismissTo({ pathname: Screens.BILLER_DETAILS, params: { billerAccountPublicId } });
  // Serves both labels of the main button, so it decides afresh what is due and doesn't rely on
  // what the page shows.
  const pay = async () => {
    // Reads the rows again, since a payment may have gone through while the page was open. If the
    // read yields nothing, the press ends here and the user stays on the page.
    const [rows] = (await readNow(read)) ?? [];
    if (!rows) return;
    // Only the rows are fresh; the bill, and with it the issue code, is the one from the last
    // render. They are narrowed to this biller account before the choice.
    const due = findDuePayment(paymentsOfBill(rows, billerAccountPublicId), bill);
    // The payment may differ from the one described on the page, or be gone, in which case the
    // details open instead.
    if (due) openMakePayment({ billerAccountPublicId, paymentId: due.id, rentAmount });
    else openDetails();
  };
  // Route params are passed as text, hence the converted amount and the "true" in quotes.
  const changeCard = () =>
    router.navigate({
      pathname: Screens.CHANGE_CARD,
      params: {
        multiBillBillerAccountPublicId: billerAccountPublicId,
        rentAmount: String(rentAmount),
        isServiceIssue: 'true',
        redirectOnSuccessRoute: Screens.BILLS,
      },
    });

  // A payment and "nothing due" exclude each other, but both can be absent while the rows are
  // missing. The retry message and the card button still show then, as they depend on the bill
  // alone.
  return (
    <Page backgroundColor="lighter" testID="action-needed-screen">
      <Page.Content gap={stacks.spacing_150} paddingTop={stacks.spacing_150}>
        <Typography type="page.title" align="center" testID="action-needed-title">
          {t(isNothingDue ? 'nothingDue.title' : 'title')}
        </Typography>
        <ConnectedBillCard
          bill={{ ...bill, imageUrl: iconRound40 }}
          hideBottomPane
          onPress={openDetails}
          testID="action-needed-bill-card"
        />
        <Stack space={stacks.spacing_100} paddingX={stacks.spacing_150}>
          {isNothingDue && (
            <Typography align="center">
              {t('nothingDue.description', { billerName: bill.billerName })}
            </Typography>
          )}
          {payment && (
            <Typography testID="action-needed-description">
              <Trans
                t={t}
                i18nKey={`${issue}.description`}
                values={{
                  billerName: bill.billerName ?? '',
                  amount: formatDollarAmount(getAmountOwed([payment])),
                  paymentMethod: getCardLabel(payment, cards?.default),
                }}
                components={{ bold: <Typography type="body.bold" /> }}
              />
            </Typography>
          )}
          {!read.data && <NotLoaded reads={[read]} />}
          {!isNothingDue && (
            <Typography testID="action-needed-retry-message">
              {t(`${issue}.retryMessage`)}
            </Typography>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_75}>
        <Button
          label={t(isNothingDue ? 'nothingDue.button' : 'makePaymentButton')}
          loading={read.isLoading}
          onPress={() => void pay()}
          testID="action-needed-make-payment"
        />
        {!isNothingDue && (
          <Button
            color="secondary"
            label={t('changeCardButton')}
            onPress={changeCard}
            testID="action-needed-change-card"
          />
        )}
      </Page.Footer>
    </Page>
  );
}
