/*
 * Sheet that asks a customer to confirm turning autopay on or off. The position given in isOn
 * settles the wording, the warning icon and the button colour. The sheet changes nothing itself:
 * both buttons log the click and then call the handler passed in, and the caller closes it.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { WarningIcon } from '@qvo/assets/icons';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { DateTime, getIsWithinThreeDays } from '@qvo/utils/dates';

const ICON_SIZE = 40;
const iconColor = getTheme().colors.tokens['icon.critical'];

interface Props {
  ref: Ref<ModalHandle>;
  /** The switch's position when the sheet opened. */
  isOn: boolean;
  /**
   * Also blocks dismissal, so the sheet cannot be swiped away while the change is under way.
   */
  loading: boolean;
  onToggleAutopay: () => void;
  onClose: () => void;
}

export function ToggleMoveInAutopayModal({ ref, isOn, loading, onToggleAutopay, onClose }: Props) {
  const { t } = useTranslation('settingsLoanDetails', { keyPrefix: 'autopay.modal' });
  const { logEvent } = useAnalytics();
  const { categoryType: product = '' } = useProduct();
  // i18next appends the context to the key: with isOn true, 'header' is looked up as
  // autopay.modal.header_turnOff.
  const context = isOn ? 'turnOff' : 'turnOn';
  // Luxon keeps the result inside the next month, so 31 January gives February and not March. The
  // locale is fixed, so the name is English on any device.
  const nextMonth = DateTime.local().plus({ months: 1 }).toFormat('MMMM', { locale: 'en-US' });

  // Returns a handler. Logging is not awaited, so the action runs at once.
  const press = (object_name: string, action: () => void) => () => {
    void logEvent(Analytics.Events.CHANGE_AUTOPAY_CLICKED, { object_name, product });
    action();
  };

  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="toggle-move-in-autopay-modal"
      dismissable={!loading}
      icon={isOn && <WarningIcon width={ICON_SIZE} height={ICON_SIZE} color={iconColor} />}
      title={t('header', { context })}
      body={t('primaryText', { context })}
      primaryButtonText={t('cta', { context })}
      primaryButtonColor={isOn ? 'destructive' : 'primary'}
      primaryButtonLoading={loading}
      onPrimaryPress={press(ObjectType.PRIMARY_CTA, onToggleAutopay)}
      secondaryButtonText={t('nevermind')}
      onSecondaryPress={press(ObjectType.NEVER_MIND, onClose)}
    >
      {isOn && getIsWithinThreeDays() && (
        <NudgeBanner intent={NudgeBannerIntent.WARNING}>{t('nudge', { nextMonth })}</NudgeBanner>
      )}
    </BottomSheet>
  );
}
