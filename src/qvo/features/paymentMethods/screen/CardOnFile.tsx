/*
 * Shows the default card from useCards in a CardBox under a fixed label, with a placeholder while
 * loading.
 */
import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { strings } from '../strings';
import { useCards } from '../useCards';
import { CardBox } from './CardBox';

const { stacks } = getTheme().spacing;

/** The card area of a wallet that holds a single card. */
export function CardOnFile() {
  // The two values are tested separately below, so a card that is already known stays visible
  // during loading, and with neither only the label remains.
  const { defaultCard, isLoading } = useCards();
  return (
    <Stack space={stacks.spacing_50}>
      <Typography type="label">{strings.cardOnFile}</Typography>
      {isLoading && (
        <Card variant="outlined">
          <Typography>Loading...</Typography>
        </Card>
      )}
      {defaultCard && (
        <CardBox card={defaultCard} addressTitle="Billing address" showChangeButton />
      )}
    </Stack>
  );
}
