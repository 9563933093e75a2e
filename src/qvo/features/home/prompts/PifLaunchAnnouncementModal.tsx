/*
 * Shows a bottom sheet that announces paying in full and leads to the payment plan selection. The
 * parent opens it through the ref, which useOwnModal ties to the sheet's own handle so that the
 * buttons here can close it too. Opening logs a view with the caller's entry point. Leaving the
 * sheet is logged as a click, and a ref shared by the buttons and the dismiss handler keeps one
 * press from being logged twice.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { SpotPhoneWithHandOrvaImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { colors, spacing } = getTheme();
const { stacks } = spacing;
const { PifLaunchModalViewedAnalyticsEvent, PifLaunchModalClickedAnalyticsEvent } =
  AnalyticsV2.PaymentPlanEvents;

const styles = createStyleSheet(() => ({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 35 },
}));

interface Props {
  ref?: Ref<ModalHandle>;
  entryPoint: string;
  testID: string;
}

export function PifLaunchAnnouncementModal({ ref, entryPoint, testID }: Props) {
  const { t } = useTranslation('pifLaunchAnnouncement', { keyPrefix: 'modal' });
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);
  // A ref and not state: nothing rendered depends on it, and onDismiss has to read the value of
  // the press that has just happened, without waiting for a render.
  const wasButtonPressed = useRef(false);

  const logClick = (cta_name: string) =>
    void logEvent(PifLaunchModalClickedAnalyticsEvent({ cta_name }));
  // The flag is set before closeModal because closing can lead to onDismiss, which would otherwise
  // log a secondary click on top of this one.
  const logAndClose = (ctaName: string) => {
    wasButtonPressed.current = true;
    logClick(ctaName);
    closeModal();
  };
  // Closes the sheet before navigating, so that it is not left open over the selection screen. The
  // entry point sent along is this modal's own, not the entryPoint prop.
  const learnMore = () => {
    logAndClose(ObjectType.PRIMARY_CTA);
    router.navigate({
      pathname: Screens.PAYMENT_PLAN_SELECTION,
      params: { entry_point: 'pif_launch_modal' },
    });
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      onOpen={() => logEvent(PifLaunchModalViewedAnalyticsEvent({ entry_point: entryPoint }))}
      onDismiss={() => {
        // Leaving without a button counts as declining: a swipe logs SECONDARY_CTA here, while the
        // primary button has logged PRIMARY_CTA already and adds nothing.
        if (!wasButtonPressed.current) logClick(ObjectType.SECONDARY_CTA);
      }}
      testID={testID}
    >
      <Illustration />
      <Stack space={stacks.spacing_100} padding={stacks.spacing_150}>
        <Typography type="hero.md" align="center" testID={`${testID}-title`}>
          {t('title')}
        </Typography>
        <Typography align="center" testID={`${testID}-body`}>
          {t('body')}
        </Typography>
        <Stack space={stacks.spacing_25}>
          <Button label={t('primaryCta')} onPress={learnMore} testID={`${testID}-primary-cta`} />
          <LinkButton
            color="primary"
            label={t('secondaryCta')}
            onPress={() => logAndClose(ObjectType.SECONDARY_CTA)}
            testID={`${testID}-secondary-cta`}
          />
        </Stack>
      </Stack>
    </BottomSheet>
  );
}

/**
 * The gradient runs from the brand colour to the sheet's default surface over the bottom 35 of
 * 218, so the picture's background blends into the text area below.
 */
function Illustration() {
  return (
    <Box
      height={218}
      alignX="center"
      alignY="bottom"
      paddingBottom={stacks.spacing_295}
      background="tokens.surface.brand"
    >
      <SpotPhoneWithHandOrvaImage width={180} height={120} />
      <LinearGradient
        colors={[colors.tokens['surface.brand'], colors.tokens['surface.default']]}
        style={styles.fade}
      />
    </Box>
  );
}
