import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { BellWithCheckImage, BellWithWarning } from '@qvo/assets/icons';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useSetRepaymentAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { RepaymentAutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/repaymentAutopayStatusStatus';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { MiniCTACard } from '../MiniCTACard';

const CONFIRMATION_MS = 3_000;

interface Props {
  missedPayments: boolean;
  /** Home holds this, since it drops the nudge once it reads that autopay is on. */
  isTurnedOn: boolean;
  onTurnedOn: () => void;
  setShowAutopayNudge: (show: boolean) => void;
  refetchRepaymentAutopayStatus: () => Promise<unknown>;
}

/** Turns on autopay for a move-in loan with one tap. */
export function AutoPayNudge({
  missedPayments,
  isTurnedOn,
  onTurnedOn,
  setShowAutopayNudge,
  refetchRepaymentAutopayStatus,
}: Props) {
  const { t } = useTranslation('autopayNudge');
  const { openErrorModal } = useCommonModal();
  const { mutateAsync } = useSetRepaymentAutopayStatus();

  const turnOn = useSingleFlight(async () => {
    try {
      await mutateAsync({ data: { status: RepaymentAutopayStatusStatus.ENABLED } });
    } catch {
      openErrorModal();
      return;
    }
    onTurnedOn();
    await refetchRepaymentAutopayStatus();
    // Outlives the nudge on purpose: home must not offer it again.
    setTimeout(() => setShowAutopayNudge(false), CONFIRMATION_MS);
  });

  return (
    // One view in both states, so that a screen reader announces the change.
    <View accessibilityLiveRegion={isTurnedOn ? 'polite' : 'none'}>
      {isTurnedOn ? (
        <MiniCTACard
          icon={BellWithCheckImage}
          title={t('autoPayOn.title')}
          subtitle={t('autoPayOn.subtitle')}
          testID="autopay-clicked-nudge-card"
        />
      ) : (
        <MiniCTACard
          icon={BellWithWarning}
          title={t(missedPayments ? 'autoPayOff.missedPayment' : 'autoPayOff.noMissedPayment')}
          subtitle={t('autoPayOff.subtitle')}
          onPress={() => turnOn()}
          dissmissible
          onDismiss={() => setShowAutopayNudge(false)}
          testID="autopay-nudge-card"
        />
      )}
    </View>
  );
}
