/*
 * Draws the outlined box in which a card is shown: its line item, then its address under a title,
 * then whatever the caller adds. It keeps no state and takes every choice from its props. Title
 * and address share an inner stack, so they count as one entry and no divider falls between them.
 */
import { Analytics } from '@varno/analytics';
import type { ReactNode } from 'react';

import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { WalletCard } from '@qvo/providers/api/codegen/models';

import { PaymentMethodLineItem } from '../PaymentMethodLineItem';
import { CardAddress } from './CardAddress';

const { stacks } = getTheme().spacing;

interface Props {
  card: WalletCard;
  /**
   * CardOnFile turns this on, while MultiCards turns it off and passes its own update and remove
   * links as children.
   */
  showChangeButton: boolean;
  addressTitle: string;
  /** Each child follows a divider. */
  children?: ReactNode;
}

/** A card with its billing address. */
export const CardBox = ({ card, showChangeButton, addressTitle, children }: Props) => (
  <Card variant="outlined" color="tokens.background.lighter">
    <Stack space={stacks.spacing_75} divider={<Divider />}>
      <PaymentMethodLineItem
        variant="card"
        brand={card.brand}
        cardType={card.cardType}
        lastFourDigits={card.cardMask}
        showChangeButton={showChangeButton}
        analyticsEventName={Analytics.Events.PAYMENT_METHODS_CLICKED}
      />
      <Stack space={stacks.spacing_25}>
        <Typography type="label">{addressTitle}</Typography>
        <CardAddress address={card.address} />
      </Stack>
      {children}
    </Stack>
  </Card>
);
