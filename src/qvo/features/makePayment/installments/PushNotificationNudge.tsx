/*
 * Reads the notification permission whenever the screen gains focus, and renders a warning banner
 * if it is off. The banner starts hidden, so it doesn't flash up while the first answer is
 * pending.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { Typography } from '@qvo/design-system/theme/Typography';
import { openAppSettings } from '@qvo/services/linkOpener/linkOpener';
import { getNotificationPermission } from '@qvo/services/notifications/notifications';

/** Shows while notifications are off, and opens the app's system settings. */
export function PushNotificationNudge() {
  const { t } = useTranslation('installmentPaymentModal');
  const [isOff, setIsOff] = useState(false);
  // The empty dependency list keeps the callback stable; a new function on each render would make
  // the effect run again.
  useFocusEffect(
    useCallback(() => {
      // Provisional permission counts as on, and a failed read hides the banner.
      getNotificationPermission().then(
        ({ granted, isProvisional }) => setIsOff(!granted && !isProvisional),
        () => setIsOff(false),
      );
    }, []),
  );
  if (!isOff) return null;

  return (
    <NudgeBanner
      intent={NudgeBannerIntent.WARNING}
      onPress={() => void openAppSettings()}
      testID="nudge-banner-push-notifications"
    >
      <Typography type="body.md.bold">{t('pushNotificationNudge.title')}</Typography>
      <Typography type="body.md">{t('pushNotificationNudge.body')}</Typography>
    </NudgeBanner>
  );
}
