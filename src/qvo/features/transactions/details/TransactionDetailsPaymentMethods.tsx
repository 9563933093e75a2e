/*
 * Chooses what a transaction's details say about how it is paid. A direct deposit shows its
 * source, a payment with a recorded card or fund amount shows a line for each of them, and the
 * rest get the current payment methods with a sheet that explains card fees. The exported
 * component looks at the category first and at the amounts second, so amounts on a direct deposit
 * are ignored. The two recorded views share one card frame.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { BuildingLibraryIconSolid } from '@qvo/assets/icons';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMultiCardsPhaseOne } from '@qvo/experimentation/eligibility/useMultiCardsPhaseOne';
import { CardFeeExplanation } from '@qvo/features/fees/CardFeeExplanation';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { PaymentMethods } from '@qvo/features/paymentMethods/PaymentMethods';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

const { stacks } = getTheme().spacing;

const SourceCard = (props: { title: string; testID: string; children: ReactNode }) => (
  <Surface
    variant="outlined"
    radius="xxxl"
    padding={stacks.spacing_100}
    gap={stacks.spacing_50}
    testID={props.testID}
  >
    <Typography type="header.sm">{props.title}</Typography>
    {props.children}
  </Surface>
);

function DepositSource({ source }: { source?: string }) {
  const { t } = useTranslation('transactionDetails');
  // A direct deposit with a missing or empty source renders nothing at all; it does not fall back
  // to the payment methods.
  if (!source) return null;
  return (
    <SourceCard title={t('depositSource')} testID="deposit-source-card">
      <Columns space={stacks.spacing_75} alignY="center">
        <BuildingLibraryIconSolid />
        <Typography>{source}</Typography>
      </Columns>
    </SourceCard>
  );
}

function CurrentPaymentMethods() {
  const { isMultiCardsPhaseOneEnabled } = useMultiCardsPhaseOne();
  // The info press in PaymentMethods calls openModal, which reaches CardFeeExplanation through
  // modalRef, so both have to come from the same useModalRef call.
  const { modalRef, openModal } = useModalRef();
  return (
    <Box testID="transaction-details-payment-methods-container">
      <PaymentMethods showMultiCards={isMultiCardsPhaseOneEnabled} onInfoPress={openModal} />
      <CardFeeExplanation ref={modalRef} />
    </Box>
  );
}

interface Props extends Pick<PaymentStatusFull, 'paymentMethod' | 'category'> {
  depositSource?: string;
}

/** How a payment was paid or, while it is open, how it is going to be. */
export function TransactionDetailsPaymentMethods({
  paymentMethod,
  category,
  depositSource,
}: Props) {
  const { t } = useTranslation('transactionDetails');
  if (category === PaymentStatusFullCategory.DIRECT_DEPOSIT) {
    return <DepositSource source={depositSource} />;
  }
  const { cardPaidAmount = 0, fundPaidAmount = 0 } = paymentMethod ?? {};
  // Two zero amounts count as nothing recorded, just like a missing paymentMethod. The check on
  // paymentMethod itself also narrows its type for the reads below.
  if (!paymentMethod || (!cardPaidAmount && !fundPaidAmount)) return <CurrentPaymentMethods />;

  // With 3000 by card and 2000 from funds, both lines appear with their own amounts at the right
  // and the title gets its plural 's'. With 5000 and 0, only the card line appears, under a
  // singular title.
  const isSplit = cardPaidAmount > 0 && fundPaidAmount > 0;
  // The word may stand anywhere in the type and in any case. A missing type gives undefined here,
  // and the card is then shown as credit.
  const isDebit = paymentMethod.paymentMethodType?.toLowerCase().includes(CardCardType.debit);
  return (
    <SourceCard
      title={t('title', { pluralize: isSplit ? 's' : '' })}
      testID="transaction-details-payment-methods"
    >
      {cardPaidAmount > 0 && (
        <PaymentMethodLineItem
          variant="card"
          wrapped={false}
          showChangeButton={false}
          cardType={isDebit ? CardCardType.debit : CardCardType.credit}
          brand={paymentMethod.cardBrand}
          lastFourDigits={paymentMethod.paymentMethodId?.toString()}
          amount={cardPaidAmount}
          showRightAlignedAmount={isSplit}
        />
      )}
      {fundPaidAmount > 0 && (
        <PaymentMethodLineItem
          variant="orvaFunds"
          wrapped={false}
          showChangeButton={false}
          showAmountInOrvaFunds={false}
          amount={fundPaidAmount}
          showRightAlignedAmount={isSplit}
        />
      )}
    </SourceCard>
  );
}
