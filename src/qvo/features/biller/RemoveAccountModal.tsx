/*
 * Shows a sheet that asks whether to remove a bill, logs the answer and runs the caller's removal.
 * Confirming sets isRemoving, awaits onConfirm and then closes the sheet whatever the result. The
 * same flag shows the button as loading and makes the cancel button do nothing meanwhile.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { PaymentPlanType, RemoveBillModalObject } from '@qvo/analytics/eventValues';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBanner, NudgeBannerIcon } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Bullet } from '@qvo/features/billConnect/Bullet';
import { Trans } from '@qvo/locales/Trans';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const {
  CcScreenModalWarningRemoveBillViewedAnalyticsEvent,
  CcModalWarningRemoveBillClickedAnalyticsEvent,
  CcRemoveBillConfirmationClickedAnalyticsEvent,
} = AnalyticsV2.ControlCenterBillsInAppEvents;
const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * The bullets are looked up under the keyPrefix beside them, so each name needs a text in that
 * section. The condensed section is asked for two.
 */
const VARIANTS = {
  default: { keyPrefix: 'removeAccountModal', bullets: ['bullet1', 'bullet2', 'bullet3'] },
  condensed: { keyPrefix: 'removeAccountModalCondensed', bullets: ['bullet1', 'bullet2'] },
};

interface Props {
  ref?: Ref<ModalHandle>;
  testID?: string;
  billerName?: string;
  isSplitPay?: boolean;
  variant?: keyof typeof VARIANTS;
  /** Removes the bill. On failure it shows its own message and rejects. */
  onConfirm: () => Promise<unknown>;
  /**
   * Runs only for the secondary button, and not while a removal is under way.
   */
  onCancel?: () => void;
  /**
   * Called after a confirmed removal, a failed one and a cancel alike, so it says nothing about
   * the outcome.
   */
  closeModal: () => void;
}

/** Asks for confirmation before a connected bill is removed. */
export function RemoveAccountModal({
  ref,
  testID = 'remove-account-modal',
  billerName = '',
  isSplitPay = false,
  variant = 'default',
  onConfirm,
  onCancel,
  closeModal,
}: Props) {
  const { keyPrefix, bullets } = VARIANTS[variant];
  const { t } = useTranslation('billerSettings', { keyPrefix });
  const { logEvent } = useAnalytics();
  const [isRemoving, setIsRemoving] = useState(false);

  // Each answer is logged twice, once with the payment plan and once with the role of the button.
  // Neither call is awaited, so logging does not hold up the removal.
  const logAnswer = (object_name: string, button: 'primary' | 'secondary') => {
    const payment_option = isSplitPay ? PaymentPlanType.SPLIT_PAY : PaymentPlanType.PAY_IN_FULL;
    void logEvent(CcModalWarningRemoveBillClickedAnalyticsEvent({ object_name, payment_option }));
    void logEvent(CcRemoveBillConfirmationClickedAnalyticsEvent({ object_name: button }));
  };

  // The isRemoving state takes effect only with the next render, so it could not stop a second
  // press that comes before it. The single-flight wrapper is there for that gap.
  const handleConfirm = useSingleFlight(async () => {
    logAnswer(RemoveBillModalObject.REMOVE_BILL, 'primary');
    setIsRemoving(true);
    try {
      await onConfirm();
    } catch {
      // The caller has shown the failure.
    } finally {
      // In the finally block, so that a rejected onConfirm does not leave the sheet open with a
      // button that loads forever.
      setIsRemoving(false);
      closeModal();
    }
  });

  const handleCancel = () => {
    // The request is on its way and can no longer be canceled.
    if (isRemoving) return;
    logAnswer(RemoveBillModalObject.CANCEL, 'secondary');
    onCancel?.();
    closeModal();
  };

  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('title')}
      body={
        <Stack space={stacks.spacing_75}>
          <Typography>
            <Trans t={t} i18nKey="bodyIntro" components={{ b: <Typography type="body.bold" /> }} />
          </Typography>
          <Stack space={stacks.spacing_25}>
            {bullets.map((key) => (
              <Bullet key={key}>{t(key, { billerName })}</Bullet>
            ))}
          </Stack>
        </Stack>
      }
      nudge={
        variant === 'default' ? <StayTip isSplitPay={isSplitPay} testID={`${testID}-tip`} /> : null
      }
      primaryButtonText={t('ctaLabel')}
      primaryButtonColor="destructive"
      primaryButtonLoading={isRemoving}
      onPrimaryPress={() => void handleConfirm()}
      secondaryButtonText={t('secondaryCtaLabel')}
      onSecondaryPress={handleCancel}
      onOpen={() => void logEvent(CcScreenModalWarningRemoveBillViewedAnalyticsEvent())}
      testID={testID}
    />
  );
}

/**
 * Takes its texts from the section of the default variant, the only variant that shows it. The
 * plan decides the tip: tipSplitPay when the bill is split, otherwise tipPayInFull.
 */
function StayTip({ isSplitPay, testID }: { isSplitPay: boolean; testID: string }) {
  const { t } = useTranslation('billerSettings', { keyPrefix: 'removeAccountModal' });
  return (
    <NudgeBanner
      icon={NudgeBannerIcon.LIGHTBULB}
      iconColor={colors.tokens['icon.warning']}
      testID={testID}
    >
      <Typography type="body.md.bold">{t('tipTitle')}</Typography>
      <Typography type="body.md">
        <Trans
          t={t}
          i18nKey={isSplitPay ? 'tipSplitPay' : 'tipPayInFull'}
          components={{
            b: <Typography type="body.md.bold" />,
            u: <Typography type="body.md.hyperlink" />,
          }}
        />
      </Typography>
    </NudgeBanner>
  );
}
