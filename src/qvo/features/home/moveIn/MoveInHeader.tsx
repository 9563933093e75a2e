/*
 * Greets the move-in customer by name under the street address, or announces that the loan is paid
 * off. The announcement is for customers who have not logged in before and were not denied; all
 * others get the greeting.
 */
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { HandWaveIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { Customer } from '@qvo/providers/api/codegen/models';

const { stacks } = getTheme().spacing;

interface Props {
  streetAddress?: string;
  customer?: Customer;
  showCongrats?: boolean;
  isFullyPaid?: boolean;
  isDenied?: boolean;
  userHasLoggedInPreviously?: boolean;
}

export function MoveInHeader({
  streetAddress,
  customer,
  showCongrats,
  isFullyPaid,
  isDenied,
  userHasLoggedInPreviously,
}: Props) {
  const { t } = useTranslation('moveInHeader');

  // showCongrats changes only the heading. This branch holds nothing but translated text, so it
  // needs no session replay mask.
  if (isFullyPaid && !isDenied && !userHasLoggedInPreviously) {
    return (
      <Stack space={stacks.spacing_25}>
        <Typography type="hero.md">{t(showCongrats ? 'congrats' : 'fullyPaidHeader')}</Typography>
        <Typography>{t('fullyPaidBody')}</Typography>
      </Stack>
    );
  }
  // The address and the first name are personal data, so the mask has to wrap both.
  return (
    <SessionReplayMaskAll>
      <Stack space={stacks.spacing_25}>
        <Typography type="overline" color="tokens.text.subdued">
          {streetAddress}
        </Typography>
        <RichText
          ns="moveInHeader"
          i18nKey="nameHeader"
          values={{ name: customer?.firstName }}
          components={{ icon: <HandWaveIcon width={32} height={32} /> }}
          type="hero.lg"
        />
      </Stack>
    </SessionReplayMaskAll>
  );
}
