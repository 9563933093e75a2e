/*
 * Installs a help button in the screen header and returns the element that the button opens. The
 * caller must render that returned element, because the button just triggers it. Which of the two
 * is used depends on whether loans are available.
 */
import { useNavigation } from 'expo-router';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { RestartOnboardingOption } from '@qvo/features/onboarding/RestartOnboardingOption';
import { renderHelpHeader } from '@qvo/navigation/headers/renderHelpHeader';

import { CustomizeLoanDurationHelpModal } from './CustomizeLoanDurationHelpModal';

/** The header's help button opens the loan sheet, or the help menu if no loan is offered. */
export function useLoanDurationHelp(areLoansAvailable: boolean) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  const navigation = useNavigation();
  const { modalRef, openModal, closeModal } = useModalRef();
  // Called even when loans are available, since hooks must run in the same order on each render.
  const { openHelpMenu, helpMenu } = useHelpMenu([HelpCenterOption, RestartOnboardingOption], {
    children: <Typography type="body.md">{t('pifHelpModal.body')}</Typography>,
  });
  const onPress = areLoansAvailable ? openModal : openHelpMenu;

  // Runs again when onPress changes, so the button switches target once the payments have loaded.
  // A layout effect updates the header before the screen is painted.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: renderHelpHeader({ onPress }) });
  }, [navigation, onPress]);

  // Must agree with the choice of onPress above; otherwise the button would open a sheet that is
  // not rendered.
  if (areLoansAvailable) {
    return <CustomizeLoanDurationHelpModal ref={modalRef} closeModal={closeModal} />;
  }
  return helpMenu;
}
