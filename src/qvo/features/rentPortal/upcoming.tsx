/*
 * Adds a help menu row that opens a sheet saying that a card is unavailable. The row holds the
 * sheet's ref: a press reports the analytics event and calls openModal, and the sheet's button
 * calls closeModal through onClose. Neither path changes how the bill is paid.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { CurrencyDollarDarkIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface SwitchModalProps {
  /**
   * Handed on to BottomSheet, which lets the parent open and close the sheet without keeping a
   * visible state of its own.
   */
  ref?: Ref<ModalHandle>;
  /**
   * Runs on the primary button. If it is left out, the button does nothing.
   */
  onClose?: () => void;
  testID: string;
}

/** Is to pay this month's rent by card in place of the bank account. No card can be had, so far. */
export const DDAtoVCSwitchModal = ({ ref, onClose, testID }: SwitchModalProps) => {
  const { t } = useTranslation('needHelp', { keyPrefix: 'ddaToVC.cardUnavailable' });
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('title')}
      body={t('description')}
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() => onClose?.()}
      testID={testID}
    />
  );
};

/** The row of the help menu that leads there. */
export const SwitchOrvaPaymentOption = () => {
  const { t } = useTranslation('helpMenuModal');
  const { modalRef, openModal, closeModal } = useModalRef();
  return (
    <>
      <ModalMenuOptionItem
        label={t('switchOrvaPayment')}
        icon={CurrencyDollarDarkIcon}
        analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_NEED_OTHER_PMT_METHOD_CLICKED}
        onPress={openModal}
        testID="switch-orva-payment"
      />
      <DDAtoVCSwitchModal
        ref={modalRef}
        onClose={closeModal}
        testID="dda-to-vc-card-unavailable-modal"
      />
    </>
  );
};
