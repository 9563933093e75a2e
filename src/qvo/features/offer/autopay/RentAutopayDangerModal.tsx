/*
 * Asks the renter to confirm a change of autopay, in either direction. The current status picks
 * the texts, the button colour and whether the warning is shown. Confirming goes through
 * useAutopayToggle, while "never mind" logs its own event and closes.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';

import { useAutopayToggle, type AutopaySheetProps } from './useAutopayToggle';

const { RentAutopayModalNevermindClickedAnalyticsEvent } = AnalyticsV2.RentAutopayEvents;

interface RentAutopayDangerModalProps extends AutopaySheetProps {
  ref?: Ref<ModalHandle>;
  /**
   * The setting before the change, so the wording describes the opposite: true shows the texts for
   * turning it off.
   */
  autopayStatus: boolean;
}

/** Asks for confirmation before toggling autopay. */
export function RentAutopayDangerModal({
  ref,
  autopayStatus: isOn,
  ...props
}: RentAutopayDangerModalProps) {
  const { t } = useTranslation('rentAutopayDangerModal');
  const { logEvent } = useAnalytics();
  // The primary button passes !isOn, so a renter with autopay on sends false. The hook also closes
  // the sheet, which is why that button has no close call of its own.
  const toggle = useAutopayToggle(props);
  const { source, onPressClose } = props;

  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="rent-autopay-modal-danger"
      title={t(isOn ? 'headerOff' : 'headerOn')}
      body={t(isOn ? 'bodyOff' : 'bodyOn')}
      nudge={
        isOn && (
          <NudgeBanner
            intent={NudgeBannerIntent.DANGER}
            size="lg"
            testID="rent-autopay-modal-danger-warning"
          >
            <Typography type="body.md.bold">{t('warningOff')}</Typography>
          </NudgeBanner>
        )
      }
      primaryButtonText={t(isOn ? 'turnOffButton' : 'turnOnButton')}
      primaryButtonColor={isOn ? 'destructive' : 'primary'}
      onPrimaryPress={() => toggle(!isOn)}
      secondaryButtonText={t('neverMindButton')}
      onSecondaryPress={() => {
        // Logged here because declining never reaches the toggle hook.
        void logEvent(RentAutopayModalNevermindClickedAnalyticsEvent({ source }));
        onPressClose();
      }}
    />
  );
}
