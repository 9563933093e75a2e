/*
 * Shows which sources will pay: cards, stored funds or both. The section first checks the reads
 * that the sources depend on and shows NotLoaded while one of them is unread, so PaymentSources
 * runs only with those reads in hand. PaymentSources then takes the first case that fits: the
 * given breakdown of methods, the card selector, or the default card with an optional row for the
 * funds.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { CardSelectionContainer } from '@qvo/features/paymentMethods/CardSelectionContainer';
import { PaymentMethodLineItem } from '@qvo/features/paymentMethods/PaymentMethodLineItem';
import { usePaymentMethodCTAs } from '@qvo/features/paymentMethods/usePaymentMethodCTAs';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { PaymentMethodBreakdownMethod } from '@qvo/providers/api/codegen/schemas/paymentMethodBreakdownMethod';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';

import type { MakePaymentData } from '../data/useMakePaymentQueries';

const { stacks } = getTheme().spacing;

function PaymentSources({ data }: { data: MakePaymentData }) {
  const { showFundsWithoutCta } = usePaymentMethodCTAs();
  // Shared by the rows of both the breakdown and the default card. Only an embed gets an onPress
  // here, which opens its own screen for changing the card; elsewhere the row is given undefined.
  const rowProps = {
    wrapped: true,
    analyticsEventName: Analytics.Events.MAKE_PAYMENT_CLICKED,
    onPress: data.isEmbed ? () => router.push(Screens.EMBED_CHANGE_CARD) : undefined,
  };

  // Comes first because a breakdown already states how much each source pays. A payment split into
  // a card part and a funds part gives two rows, each with its own amount, and neither the
  // selector nor the default card is drawn.
  if (data.paymentBreakdownMethods.length > 0) {
    return data.paymentBreakdownMethods.map(({ method, amount, card }, index) => (
      <PaymentMethodLineItem
        key={index}
        {...rowProps}
        variant={method === PaymentMethodBreakdownMethod.CARD ? 'card' : 'orvaFunds'}
        cardType={card?.cardType}
        lastFourDigits={card?.cardMask}
        brand={card?.brand}
        amount={amount}
        showAmount
        multiBillBillerAccountPublicId={data.multiBill?.billerAccountPublicId}
      />
    ));
  }
  // The chosen card is kept in data through setSelectedCard and not in this component, so the
  // choice is shared with the code that reads data.
  if (data.showCardSelector) {
    return (
      <Box testID="make-payment-card-selection">
        <CardSelectionContainer
          selectedCard={data.selectedCard}
          onCardChange={data.setSelectedCard}
          flowType="make_payment"
        />
      </Box>
    );
  }
  // May be undefined when there is no default card; the row is still drawn, with its card fields
  // empty and its change button present.
  const card = data.getCardsData?.default;
  return (
    <>
      <PaymentMethodLineItem
        {...rowProps}
        variant="card"
        cardType={card?.cardType}
        lastFourDigits={card?.cardMask}
        brand={card?.brand}
        showChangeButton
      />
      {showFundsWithoutCta && (
        <PaymentMethodLineItem
          {...rowProps}
          variant="orvaFunds"
          direction="from"
          amount={data.orvaFundsData?.available}
          showAddButton={false}
          showChangeButton={false}
        />
      )}
    </>
  );
}

export function PaymentMethodSection({ data }: { data: MakePaymentData }) {
  const { t } = useTranslation('makePayment');
  const unread = getUnread(...data.sourceReads);
  return (
    <Stack space={stacks.spacing_75}>
      <Typography type="section.title">{t('paymentMethods.title')}</Typography>
      {unread.length > 0 ? <NotLoaded reads={unread} /> : <PaymentSources data={data} />}
    </Stack>
  );
}
