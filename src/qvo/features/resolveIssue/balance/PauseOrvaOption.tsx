/*
 * Offers a menu row that cancels the bill directly, without the consent step of the full page. The
 * work is done by useHandleCancelBill; this component adds the analytics event and the handling of
 * a failure.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HandRaisedIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import type { MenuOptionProps } from '@qvo/features/help/MenuModal';

import { useHandleCancelBill } from '../shared/useHandleCancelBill';

/** The help-menu row that cancels this month's bill. */
export function PauseOrvaOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { handleCancelBill } = useHandleCancelBill();

  const pause = () =>
    handleCancelBill({
      onSubmit: () => void logEvent(Analytics.Events.HELP_MENU_PAUSE_ORVA_CLICKED),
      // The menu is closed before the error modal opens, so the two sheets do not end up stacked.
      onError: () => {
        closeModal();
        openErrorModal();
      },
    });

  return (
    <ModalMenuOptionItem
      label={t('pauseOrva')}
      icon={HandRaisedIcon}
      onPress={pause}
      testID="pause-orva"
    />
  );
}
