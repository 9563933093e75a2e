/*
 * Draws the form that deposits and withdrawals share and leaves the sending to its caller. The
 * amount lives in the surrounding react-hook-form context, the card in the `transferCard` that is
 * passed in, and the submit button comes as `children`. `namespace` chooses the translations, and
 * two experiments decide how the card is shown.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useTransactionLimitIncreaseFF, useWalletNewUIExperiment } from '@qvo/experimentation';
import { CardSelectionContainer } from '@qvo/features/paymentMethods/CardSelectionContainer';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { WalletCardRow } from '@qvo/features/paymentMethods/WalletCardRow';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { formatDollarAmount } from '@qvo/utils/money';

import type { TransferCard } from './useTransferCard';

const { stacks } = getTheme().spacing;

const DEBIT_ONLY = [CardCardType.debit];

/** The amount is in cents, and an empty string until the user types. */
export interface TransferValues {
  amount: number | '';
}

/**
 * Both namespaces need the keys `title`, `helperText` and `paymentMethodLabel`, as the page looks
 * them up in whichever it is given.
 */
interface Props {
  namespace: 'addFunds' | 'withdrawFunds';
  /** Shown with the limit banners switched on, while some transactions are left. */
  limitText?: string;
  availableFunds?: number;
  transferCard: TransferCard;
  /**
   * The caller may set just these three. The selected card, the debit restriction and the disabled
   * state are decided here, and they come after the spread so that they win.
   */
  selectorProps: Pick<
    ComponentProps<typeof CardSelectionContainer>,
    'flowType' | 'title' | 'infoBanner'
  >;
  /** Freezes the amount and the card, so the screen keeps showing what was sent. */
  isBusy: boolean;
  /** The submit button. */
  children: ReactNode;
}

/** The form of both adding and withdrawing funds: an amount and a card. */
export function TransferPage({
  namespace,
  limitText,
  availableFunds,
  transferCard,
  selectorProps,
  isBusy,
  children,
}: Props) {
  const { t } = useTranslation(namespace);
  const { isTransactionLimitIncreaseEnabled } = useTransactionLimitIncreaseFF();
  const { isNewUIEnabled } = useWalletNewUIExperiment();
  // Works only below a `FormProvider`; without one there is no context to read `formState` from.
  const { errors } = useFormContext<TransferValues>().formState;

  const { card, isSelectable, selectCard } = transferCard;
  // The fields are undefined until there is a card, which with a choice of cards means until the
  // user has picked one.
  const cardProps = {
    brand: card?.brand,
    cardType: card?.cardType,
    lastFourDigits: card?.cardMask,
  };

  // The card appears in one of three ways. With a choice of cards it is a picker; without one it
  // is a plain `WalletCardRow` under the new design, and otherwise a line item whose change button
  // is hidden.
  return (
    <Page backgroundColor="lighter" stickyFooter>
      <Page.Content gap={stacks.spacing_150}>
        <Stack space={stacks.spacing_50}>
          <Typography type="page.title" align="center">
            {t('title')}
          </Typography>
          {isTransactionLimitIncreaseEnabled && limitText ? (
            <Typography align="center" color="tokens.text.subdued">
              {limitText}
            </Typography>
          ) : null}
        </Stack>
        <LargeCurrencyInput
          name="amount"
          allowCents
          roundUpOnBlur={false}
          editable={!isBusy}
          helperText={t('helperText', {
            currentFunds: formatDollarAmount(availableFunds, { showCents: false }),
          })}
          errorText={errors.amount?.message}
          testID="funds-amount-input"
        />
        {isSelectable || isNewUIEnabled ? (
          <Stack space={stacks.spacing_75}>
            <Typography type="section.title">{t('paymentMethodLabel')}</Typography>
            {isSelectable ? (
              <CardSelectionContainer
                {...selectorProps}
                selectedCard={card}
                allowedCardTypes={DEBIT_ONLY}
                disabled={isBusy}
                onCardChange={selectCard}
              />
            ) : (
              <WalletCardRow {...cardProps} />
            )}
          </Stack>
        ) : (
          <PaymentMethodLineItem {...cardProps} variant="card" showChangeButton={false} wrapped />
        )}
      </Page.Content>
      <Page.Footer>{children}</Page.Footer>
    </Page>
  );
}
