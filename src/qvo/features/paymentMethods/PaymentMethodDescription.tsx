/*
 * Turns a payment method into one line of text. The funds variant returns first, with wording
 * picked by direction; a card's text is then built from an optional amount prefix, its type and
 * its last digits. Both go through `line`, which applies the type scale and colour.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import type { TypeName } from '@qvo/design-system/theme/typeScale';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { formatDollarAmount } from '@qvo/utils/money';

import type { PaymentMethodVariant } from './PaymentMethodIcon';
import { strings } from './strings';

export interface PaymentMethodDescriptionProps {
  variant: PaymentMethodVariant;
  cardType?: CardCardType;
  lastFourDigits?: string;
  /** In cents. */
  amount?: number;
  /** Starts a card's text with "$45.00 from". */
  showAmount?: boolean;
  /** Off: "Orva Funds" without the amount. */
  showInOrvaFunds?: boolean;
  direction?: 'in' | 'from';
  theme?: 'primary' | 'brand';
  descriptionType?: TypeName;
}

export function PaymentMethodDescription({
  variant,
  cardType,
  lastFourDigits,
  amount,
  showAmount = false,
  showInOrvaFunds = true,
  direction = 'in',
  theme = 'primary',
  descriptionType = 'body',
}: PaymentMethodDescriptionProps) {
  const line = (text: string) => (
    <Typography
      type={descriptionType}
      color={theme === 'primary' ? 'tokens.text.default' : 'tokens.text.link'}
    >
      {text}
    </Typography>
  );

  // The funds text drops the cents, while the card prefix below keeps them.
  if (variant === 'orvaFunds') {
    if (!showInOrvaFunds) return line(strings.orvaFunds);
    const place = direction === 'in' ? strings.inOrvaFunds : strings.fromOrvaFunds;
    return line(`${formatDollarAmount(amount, { showCents: false })} ${place}`);
  }

  // An amount of 4500 gives "$45.00 from" here when `showAmount` is on.
  const amountFrom = showAmount ? `${formatDollarAmount(amount)} ${strings.from}` : '';
  // Type and digits are both needed to name a card. The generic text contains no card details, so
  // it is returned without the replay mask.
  if (!cardType || !lastFourDigits) return line(`${amountFrom} ${strings.paymentMethod}`);
  return (
    <SessionReplayMaskAll>
      {line(`${amountFrom} ${strings[cardType] ?? strings.unknown} ${lastFourDigits}`)}
    </SessionReplayMaskAll>
  );
}
