import { useNavigation } from 'expo-router';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { HelpCenterOption } from '@qvo/features/help/HelpCenterOption';
import { MenuModal } from '@qvo/features/help/MenuModal';
import { RestartOnboardingOption } from '@qvo/features/onboarding/RestartOnboardingOption';
import { renderHelpHeader } from '@qvo/navigation/headers/renderHelpHeader';

import { CustomizeLoanDurationHelpModal } from './CustomizeLoanDurationHelpModal';

/** The help behind the header's button: about loans, or about what to do without one. */
export function useLoanDurationHelp(areLoansAvailable: boolean) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  const navigation = useNavigation();
  const { modalRef, openModal, closeModal } = useModalRef();

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: renderHelpHeader({ onPress: openModal }) });
  }, [navigation, openModal]);

  if (areLoansAvailable) {
    return <CustomizeLoanDurationHelpModal ref={modalRef} closeModal={closeModal} />;
  }
  return (
    <MenuModal
      ref={modalRef}
      options={[HelpCenterOption, RestartOnboardingOption]}
      closeModal={closeModal}
    >
      <Typography type="body.md">{t('pifHelpModal.body')}</Typography>
    </MenuModal>
  );
}
