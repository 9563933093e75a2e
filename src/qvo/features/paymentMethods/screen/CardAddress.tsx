/*
 * Shows a card's address as up to three lines of text inside the session replay mask.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Address } from '@qvo/providers/api/codegen/models';

export function CardAddress({ address = {} }: { address?: Address }) {
  const { addressLine1, addressLine2, city, state, zipCode } = address;
  // Empty parts drop out before each join, so "Austin", "TX", "78701" give "Austin, TX 78701", and
  // without a city just "TX 78701".
  const lastLine = [city, [state, zipCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
  return (
    <SessionReplayMaskAll>
      <Typography color="tokens.text.subdued" testID="card-address">
        {[addressLine1, addressLine2, lastLine].filter(Boolean).join('\n')}
      </Typography>
    </SessionReplayMaskAll>
  );
}
