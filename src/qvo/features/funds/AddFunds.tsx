/*
 * Lets the user deposit money from a card into their funds. The outer component waits for the
 * funds and cards, builds the validation schema and provides the form. The inner one reads that
 * form from context, so it has to be rendered inside `Form`. A valid submit goes to `useDeposit`,
 * whose challenge is shown in a modal next to the page.
 */
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Form } from '@qvo/design-system/forms/Form';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { useGetTransactionLimits } from '@qvo/providers/api/hooks/useGetTransactionLimits';
import { useWalletValidation } from '@qvo/providers/api/hooks/useWalletValidation';

import { DepositChallengeModal } from './addFunds/DepositChallengeModal';
import { useAddFundsSchema } from './addFunds/useAddFundsSchema';
import { useDeposit } from './addFunds/useDeposit';
import { TransferPage, type TransferValues } from './transfer/TransferPage';
import { useTransferCard } from './transfer/useTransferCard';

const EMPTY: TransferValues = { amount: '' };

/** Moves money from a card into Orva Funds. */
export function AddFunds() {
  const { fundsBalanceMaximum, changeFundsMinimum } = useWalletValidation();
  const funds = useGetFunds();
  // Hooks cannot follow the early return below, so the schema is first built with a total of 0.
  // The form is not rendered until the funds have been read.
  const schema = useAddFundsSchema(fundsBalanceMaximum, changeFundsMinimum, funds.data?.total ?? 0);
  const unread = getUnread(funds, useCards());
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;
  return (
    <Form schema={schema} defaultValues={EMPTY}>
      <AddFundsForm />
    </Form>
  );
}

function AddFundsForm() {
  const { t } = useTranslation('addFunds');
  // The field holds the text as typed, while the submit handler receives the amount as a number
  // from the schema.
  const { handleSubmit, reset } = useFormContext<TransferValues, unknown, { amount: number }>();
  const { depositsRemaining } = useGetTransactionLimits();
  const transferCard = useTransferCard();
  // Emptying the form on the way back keeps an amount that was already deposited from being
  // submitted again by accident.
  const { funds, deposit, challenge, isDepositing } = useDeposit({
    onReturnAfterSuccess: () => reset(EMPTY),
  });
  const { card, paymentMethodId } = transferCard;

  // Without a card nothing is deposited, even if the amount is valid.
  const onSubmit = handleSubmit(({ amount }) => card && deposit({ amount, card }, paymentMethodId));

  return (
    <>
      <TransferPage
        namespace="addFunds"
        limitText={depositsRemaining ? t('limitText', { depositsRemaining }) : undefined}
        availableFunds={funds?.available}
        transferCard={transferCard}
        selectorProps={{ flowType: 'add_funds' }}
        isBusy={isDepositing || challenge.isRunning}
      >
        <Button
          label={t('ctaContinue')}
          loading={isDepositing}
          disabled={!card || challenge.isRunning}
          testID="add-funds-continue"
          onPress={onSubmit}
        />
      </TransferPage>
      <DepositChallengeModal {...challenge} />
    </>
  );
}
