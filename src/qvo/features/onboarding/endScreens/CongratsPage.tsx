/*
 * Shows the closing screen of onboarding: a greeting with the customer's first name over confetti,
 * and links to the app stores. The name and pay type come from the account and bill status hooks,
 * and the page itself takes no input and changes nothing.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { ConfettiView } from '@qvo/assets/animations/ConfettiView';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

export function CongratsPage() {
  const { t } = useTranslation('congrats');
  // The account may not be loaded yet, so the name can be undefined; the header is rendered all
  // the same.
  const { accountData } = useAccount();
  // The extra line appears only for this pay type. Any other value, or none yet, hides it, and its
  // text is picked through the 'DDA' translation context.
  const isPaidEarly = useBillStatus().payType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA;

  return (
    <Box sizing="fluid" alignY="center" background="tokens.background.brand">
      <ConfettiView containerStyle={StyleSheet.absoluteFill} />
      <Stack space={6} marginX={4}>
        <Typography type="hero.lg" align="center">
          {t('congratsHeader', { name: accountData?.customer?.firstName })}
        </Typography>
        {isPaidEarly && (
          <Typography align="center">{t('congratsSubHeader', { context: 'DDA' })}</Typography>
        )}
        <AppStoreLinks message={t('congratsAppIconSectionText')} pageName="congrats" />
      </Stack>
    </Box>
  );
}
