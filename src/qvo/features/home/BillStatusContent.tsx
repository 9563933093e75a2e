import type { ComponentProps } from 'react';

import { OAMessagingCard } from '@qvo/features/bills/OAMessagingCard';

import { StatusDescription, type StatusDescriptionProps } from './StatusDescription';

type Props = ComponentProps<typeof OAMessagingCard> &
  Pick<StatusDescriptionProps, 'statusDescriptionKey' | 'statusColor'> & {
    isOrvaVozezare: boolean;
    shouldHideOAMessagingCard?: boolean;
  };

/** What goes under the rent: its status, or for a portal bill the card that says how to pay it. */
export function BillStatusContent({
  isOrvaVozezare,
  shouldHideOAMessagingCard,
  statusDescriptionKey,
  statusColor,
  ...card
}: Props) {
  if (isOrvaVozezare) {
    if (shouldHideOAMessagingCard) return null;
    return <OAMessagingCard {...card} testID="home-oa-message-card" />;
  }
  return (
    <StatusDescription
      statusDescriptionKey={statusDescriptionKey}
      statusColor={statusColor}
      translationNamespace={card.translationNamespace}
      translationOptions={card.translationOptions}
      testID="home-bill-status-description"
    />
  );
}
