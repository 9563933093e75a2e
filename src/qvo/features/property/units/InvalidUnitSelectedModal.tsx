/*
 * Shows a bottom sheet with two ways on for a renter whose chosen unit doesn't work out:
 * contacting support or starting again with a new address. The parent holds the sheet's handle
 * through `ref` and supplies both actions as well as `closeModal`, so the component keeps no state
 * of its own.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ArrowPathIcon, QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface Props {
  ref?: Ref<ModalHandle>;
  onContactSupportClicked: () => void;
  onNewAddressRestartClicked: () => void;
  closeModal: () => void;
  testID: string;
}

export const InvalidUnitSelectedModal = ({
  ref,
  onContactSupportClicked,
  onNewAddressRestartClicked,
  closeModal,
  testID,
}: Props) => {
  const { t } = useTranslation('onboardingInvalidUnitSelectedModal');
  // Builds a press handler, so nothing runs during render. The action isn't awaited: the sheet
  // closes as soon as it returns.
  const thenClose = (action: () => void) => () => {
    action();
    closeModal();
  };
  return (
    <BottomSheet
      ref={ref}
      variant="content"
      testID={testID}
      title={t('header')}
      body={t('subheader')}
    >
      <ModalMenuOptionItem
        label={t('contactSupportCTA')}
        icon={QuestionMarkCircleIcon}
        onPress={thenClose(onContactSupportClicked)}
        testID={`${testID}-contact-support`}
      />
      <ModalMenuOptionItem
        label={t('newAddressRestartCTA')}
        icon={ArrowPathIcon}
        onPress={thenClose(onNewAddressRestartClicked)}
        testID={`${testID}-new-address-restart`}
      />
    </BottomSheet>
  );
};
