/*
 * Opens a bottom sheet three seconds after the screen gains focus, unless storage says it was
 * confirmed before. A hook decides whether the notice is due and supplies its texts. The flag is
 * read when the timer fires and written when the user confirms, so a sheet that is dismissed
 * without confirming is due again on the next focus.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';

import { CalendarSpotImage } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { useDDALateOnboardSpeedbump } from './useDDALateOnboardSpeedbump';

const DELAY_MS = 3_000;
const KEY = PersistKey.SHOWN_DDA_LATE_ONBOARD_SPEEDBUMP;

const logger = getLogger('LateOnboardSpeedbump');

interface Props {
  onOpen?: () => void;
  onConfirm?: () => void;
  onDismiss?: () => void;
}

/** A one-time notice, a few seconds after focus, that the bank account starts next month. */
export const LateOnboardSpeedbump = ({ onOpen, onConfirm, onDismiss }: Props) => {
  const {
    showDDALateOnboardSpeedbump: isDue,
    translationNamespace: ns,
    translationKey: root,
    translationOptions: values,
  } = useDDALateOnboardSpeedbump();
  const { t } = useTranslation(ns, { keyPrefix: root });
  const { modalRef, openModal, closeModal } = useModalRef();

  useFocusEffect(
    useCallback(() => {
      if (!isDue) return undefined;
      // Clearing the timer is not enough. If focus is lost after it fires but before the storage
      // read resolves, this flag is what keeps the sheet from opening on a screen the user has
      // left.
      let isActive = true;
      const timer = setTimeout(async () => {
        // Home has the same sheet, so it may have been confirmed since this mounted.
        const isKnown = (await readFlag()) === 'true';
        if (isActive && !isKnown) openModal();
      }, DELAY_MS);
      return () => {
        isActive = false;
        clearTimeout(timer);
      };
    }, [isDue, openModal]),
  );

  // The sheet closes without waiting for the write. A failed write is logged and nothing more, so
  // the notice can then appear again.
  const confirm = () => {
    onConfirm?.();
    closeModal();
    persistentStorage
      .setItem(KEY, 'true')
      .catch((error) => logger.warn('the confirmation was not kept', undefined, error));
  };

  // Placed after the hooks so that their order stays the same when the notice becomes due.
  if (!isDue) return null;
  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<CalendarSpotImage height={80} />}
      title={t('title', values)}
      body={
        <Typography type="body.md" align="center">
          <Trans
            ns={ns}
            i18nKey={`${root}.description`}
            values={values}
            components={{ bold: <Typography type="body.md.bold" /> }}
          />
        </Typography>
      }
      primaryButtonText={t('ctaLabel', values)}
      onPrimaryPress={confirm}
      onOpen={onOpen}
      onDismiss={onDismiss}
      testID="dda-late-onboard-speedbump-modal"
    />
  );
};

/**
 * Never rejects. A failed read yields null, which counts as not confirmed, so the notice is shown
 * rather than lost.
 */
async function readFlag() {
  try {
    return await persistentStorage.getItem(KEY);
  } catch (error) {
    logger.warn('the confirmation could not be read', undefined, error);
    return null;
  }
}
