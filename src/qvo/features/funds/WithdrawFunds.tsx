/*
 * Lets the user withdraw an amount to a card and reports the outcome in a modal. The outer
 * component loads the funds and the cards, then builds the schema and the starting amount; the
 * inner one reads that form, picks the card and sends the withdrawal. useWithdrawal receives
 * openModal and returns the result that fills the modal. After a success the form stays locked,
 * and the modal's button leads off the screen.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Form } from '@qvo/design-system/forms/Form';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useGetTransactionLimits } from '@qvo/providers/api/hooks/useGetTransactionLimits';
import { useWalletValidation } from '@qvo/providers/api/hooks/useWalletValidation';

import { TransferPage, type TransferValues } from './transfer/TransferPage';
import { useTransferCard } from './transfer/useTransferCard';
import { useWithdrawal } from './withdrawFunds/useWithdrawal';
import { useWithdrawFundsSchema } from './withdrawFunds/useWithdrawFundsSchema';

/** Moves money from Orva Funds to a debit card. */
export function WithdrawFunds() {
  const { fundsBalanceMaximum, fundsBalanceMinimum } = useWalletValidation();
  const funds = useGetFunds();
  // Undefined until the funds have loaded. The limit below uses || and so treats 0 like undefined:
  // 5000 available gives a maximum of 5000, while 0 falls back to fundsBalanceMaximum.
  const available = funds.data?.available;
  // With nothing available, the server decides.
  const schema = useWithdrawFundsSchema({
    maximumAmount: available || fundsBalanceMaximum,
    minimumAmount: fundsBalanceMinimum,
  });
  // The form mounts only once both reads are in, because its default values count at mount and a
  // later balance would not fill the field. useCards is a hook, so this call must stay above the
  // early return.
  const unread = getUnread(funds, useCards());
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;

  // Offers the whole balance as the starting amount. Here ?? keeps a balance of 0 as 0 and leaves
  // the field empty only when there is no value.
  const defaultValues: TransferValues = { amount: available ?? '' };
  return (
    <Form schema={schema} defaultValues={defaultValues}>
      <WithdrawFundsForm />
    </Form>
  );
}

function WithdrawFundsForm() {
  const { t } = useTranslation('withdrawFunds');
  // The third type argument is the schema's output: the field may hold text, but the submit
  // handler receives amount as a number.
  const { handleSubmit } = useFormContext<TransferValues, unknown, { amount: number }>();
  const { withdrawalsRemaining } = useGetTransactionLimits();
  const { modalRef, openModal, closeModal } = useModalRef();
  const transferCard = useTransferCard();
  // every is true for an empty list, so a user without cards also counts as credit-only. Without a
  // list the value is undefined, which does not disable the button.
  const isCreditOnly = useCards().cards?.cards?.every(
    ({ cardType }) => cardType === CardCardType.credit,
  );
  const { funds, withdraw, result, isWithdrawing, isReady } = useWithdrawal(
    transferCard,
    openModal,
  );
  const { run } = useBusyUntilAway();
  // Before the first result this is false. Once true it disables the button, stops the modal from
  // being closed and turns its button into leave, so the same amount cannot be submitted again
  // from here.
  const isSuccess = result?.type === 'success';

  // Going back runs inside run, and true tells it that a navigation was started.
  const leave = () =>
    run(async () => {
      goBackOr(Screens.HOME);
      return true;
    });

  // In the modal, result is spread first so that the props written after it win; an undefined
  // result spreads to nothing.
  return (
    <>
      <TransferPage
        namespace="withdrawFunds"
        limitText={withdrawalsRemaining ? t('limitText', { withdrawalsRemaining }) : undefined}
        availableFunds={funds?.available}
        transferCard={transferCard}
        selectorProps={{
          flowType: 'withdraw_funds',
          title: t('cardSelectionTitle'),
          infoBanner: t('debitOnlyBanner'),
        }}
        isBusy={isWithdrawing}
      >
        <Button
          label={t('continueCta')}
          loading={isWithdrawing}
          disabled={!transferCard.card || isCreditOnly || !isReady || isSuccess}
          testID="withdraw-funds-continue"
          onPress={handleSubmit(({ amount }) => withdraw(amount))}
        />
      </TransferPage>
      <UserFeedbackModal
        {...result}
        ref={modalRef}
        messageAlign="center"
        maskMessageForSessionReplay
        // The form behind it still holds the amount.
        canClose={!isSuccess}
        testID="withdraw-funds-modal"
        onCtaPress={isSuccess ? leave : undefined}
        closeModal={closeModal}
      />
    </>
  );
}
