/*
 * Explains autopay and offers two actions: accept the current setting or flip it. Both are built
 * as a text with a press handler, then given the primary or secondary place depending on the
 * status. Either one ends by calling onPressClose, directly or through useAutopayToggle.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';

import { useAutopayToggle, type AutopaySheetProps } from './useAutopayToggle';

const { tokens } = getTheme().colors;
const { RentAutopayModalGotItClickedAnalyticsEvent } = AnalyticsV2.RentAutopayEvents;

interface RentAutopayModalProps extends AutopaySheetProps {
  ref?: Ref<ModalHandle>;
  isAutopayEnabled: boolean;
}

/** Explains autopay, with the toggle as a second choice. */
export function RentAutopayModal({ ref, isAutopayEnabled, ...props }: RentAutopayModalProps) {
  const { t } = useTranslation('rentAutopayModal');
  const { logEvent } = useAnalytics();
  const toggle = useAutopayToggle(props);

  // Leaves the setting alone, so it has to log and close by itself.
  const gotIt = {
    text: t('gotIt'),
    press: () => {
      void logEvent(RentAutopayModalGotItClickedAnalyticsEvent({ source: props.source }));
      props.onPressClose();
    },
  };
  // The label names the result of the press, and the same negation gives the value sent: with
  // autopay off it reads "turn on" and passes true.
  const change = {
    text: t(isAutopayEnabled ? 'turnOffAutopay' : 'turnOnAutopay'),
    press: () => toggle(!isAutopayEnabled),
  };
  // Keeping or turning on autopay takes the primary place. With autopay on that is "got it", and
  // with autopay off it is the change.
  const [primary, secondary] = isAutopayEnabled ? [gotIt, change] : [change, gotIt];

  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="rent-autopay-modal"
      title={t('header')}
      body={t('body')}
      nudge={
        <NudgeBanner
          icon={NudgeBannerIcon.LIGHTBULB}
          iconColor={tokens['icon.warning']}
          testID="rent-autopay-disclaimer-text"
        >
          {t('disclaimer')}
        </NudgeBanner>
      }
      primaryButtonText={primary.text}
      onPrimaryPress={primary.press}
      secondaryButtonText={secondary.text}
      onSecondaryPress={secondary.press}
    />
  );
}
