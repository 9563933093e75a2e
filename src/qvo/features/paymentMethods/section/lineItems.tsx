/*
 * Wraps the shared payment-method row for two sources, a card and the funds balance, and renders
 * nothing while the source is absent. Both take the name of their click event from the current
 * route.
 */
import { Analytics } from '@varno/analytics';
import { usePathname } from 'expo-router';

import { Screens } from '@qvo/navigation/types';
import type { WalletCard, WalletFunds } from '@qvo/providers/api/codegen/models';

import { PaymentMethodLineItem, type PaymentMethodLineItemProps } from '../PaymentMethodLineItem';

/**
 * Any route other than the transaction details counts as home, so a row placed on a third screen
 * is logged as a home click unless a branch is added here.
 */
const useClickEventName = () =>
  usePathname() === Screens.TRANSACTION_DETAILS
    ? Analytics.Events.TRANSACTION_DETAILS_CLICKED
    : Analytics.Events.HOME_CLICKED;

type CardLineItemProps = { card?: WalletCard } & Pick<
  PaymentMethodLineItemProps,
  'showChangeButton' | 'isBackupCard' | 'onInfoPress'
>;

export function CardLineItem({ card, ...props }: CardLineItemProps) {
  // The hook runs before the early return because React needs the same hooks on each render, even
  // when `card` comes and goes.
  const analyticsEventName = useClickEventName();
  if (!card) return null;
  return (
    <PaymentMethodLineItem
      {...props}
      variant="card"
      brand={card.brand}
      cardType={card.cardType}
      lastFourDigits={card.cardMask}
      analyticsEventName={analyticsEventName}
    />
  );
}

type FundsLineItemProps = { funds?: WalletFunds } & Pick<
  PaymentMethodLineItemProps,
  'showAddButton' | 'showChangeButton'
>;

export function FundsLineItem({
  funds,
  showAddButton = true,
  showChangeButton = false,
}: FundsLineItemProps) {
  const analyticsEventName = useClickEventName();
  if (!funds) return null;
  return (
    <PaymentMethodLineItem
      variant="orvaFunds"
      amount={funds.available}
      showAddButton={showAddButton}
      showChangeButton={showChangeButton}
      analyticsEventName={analyticsEventName}
    />
  );
}
