/*
 * Shows a heading and a message with one button in the footer. The button hands over to
 * useRestartAndSignOut, so the page keeps no state and sends no request of its own.
 */
import { useTranslation } from 'react-i18next';

import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

import { useRestartAndSignOut } from '../restart/useRestartAndSignOut';

/** Shown when the landlord's property failed verification. */
export function P2PNotAvailablePage() {
  const { t } = useTranslation('p2pNotAvailable');
  // The button passes SPLIT_RENT as a constant instead of reading the current product, so a user
  // whose product is MOVE_IN still restarts split rent. The returned promise is dropped with void,
  // so the page does not wait for it.
  const restartAndSignOut = useRestartAndSignOut();

  return (
    <Page removeScrollView>
      <Page.Content sizing="fluid" paddingX={6}>
        <Stack space={6} align="center">
          <BellWithWarning opacity={0.1} />
          <Typography type="hero.md" align="center">
            {t('heading')}
          </Typography>
          <Typography type="body.md" align="center">
            {t('message')}
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button
          label={t('cta')}
          onPress={() => void restartAndSignOut(ProductConnectionCategoryType.SPLIT_RENT)}
          testID="p2p-not-available-cta"
        />
      </Page.Footer>
    </Page>
  );
}
