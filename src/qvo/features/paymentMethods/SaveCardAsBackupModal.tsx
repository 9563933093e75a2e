/*
 * Renders a bottom sheet that asks whether the replaced card should stay on as a backup. It keeps
 * no state and sends no card request itself: the parent controls it through `ref`, and the answer
 * leaves through one of the two press callbacks. Opening the sheet and pressing either button are
 * reported to analytics. The experiment variant and the default-label flag together decide which
 * translated texts appear.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MultiCardModalCta } from '@qvo/analytics/eventValues';
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { ArchiveBoxIcon } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { MultiCardsModalVariantValues } from '@qvo/experimentation';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';

const { tokens } = getTheme().colors;

const {
  ModalSavePrimaryAsBackupCardViewedAnalyticsEvent,
  SavePrimaryAsBackupModalClickedAnalyticsEvent,
} = AnalyticsV2.MultiCardsEvents;

interface SaveCardAsBackupModalProps {
  ref?: Ref<ModalHandle>;
  handlePrimaryCtaPress: () => void;
  handleSecondaryCtaPress: () => void;
  cardType: string;
  lastFour: string;
  /**
   * Compared with one known value, so any other string simply gets the wording chosen by the flag.
   */
  modalExperimentVariant: string;
}

/** Offers to keep the card that is being replaced. */
export function SaveCardAsBackupModal({
  ref,
  handlePrimaryCtaPress,
  handleSecondaryCtaPress,
  cardType,
  lastFour,
  modalExperimentVariant,
}: SaveCardAsBackupModalProps) {
  const { t } = useTranslation('saveCardAsBackupModal');
  const { logEvent } = useAnalytics();
  const { isDefaultCardLabel } = useDefaultCardLabelFF();

  // `void` drops the promise, so the callback that follows a press does not wait for analytics.
  const logPress = (cta: string) =>
    void logEvent(
      SavePrimaryAsBackupModalClickedAnalyticsEvent({
        object_name: cta,
        variant: modalExperimentVariant,
      }),
    );

  // Treatment is tested first and beats the flag. With Treatment and the flag on, the question is
  // `textPrimaryTreatment`, while the smaller line below still follows the flag and shows
  // `textSecondaryDefault`.
  const getQuestion = () => {
    if (modalExperimentVariant === MultiCardsModalVariantValues.Treatment) {
      return 'textPrimaryTreatment';
    }
    return isDefaultCardLabel ? 'textPrimaryDefault' : 'textPrimary';
  };

  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="save-card-as-backup-modal"
      onOpen={() => void logEvent(ModalSavePrimaryAsBackupCardViewedAnalyticsEvent())}
      icon={<ArchiveBoxIcon width={40} height={40} color={tokens['icon.warning']} />}
      title={t('title')}
      body={
        <Stack space={4}>
          <SessionReplayMaskAll>
            <Typography align="center">{t(getQuestion(), { cardType, lastFour })}</Typography>
          </SessionReplayMaskAll>
          <Typography type="label.sm" color="tokens.text.subdued" align="center">
            {t(isDefaultCardLabel ? 'textSecondaryDefault' : 'textSecondary')}
          </Typography>
        </Stack>
      }
      primaryButtonText={t('primaryCta')}
      onPrimaryPress={() => {
        // Logged before the callback runs, so the event is already on its way if the callback
        // closes the sheet or moves to another screen.
        logPress(MultiCardModalCta.PRIMARY_CTA);
        handlePrimaryCtaPress();
      }}
      secondaryButtonText={t('secondaryCta')}
      onSecondaryPress={() => {
        logPress(MultiCardModalCta.SECONDARY_CTA);
        handleSecondaryCtaPress();
      }}
    />
  );
}
