/*
 * Asks the renter to confirm skipping, in a bottom sheet with a danger banner as its body. The
 * parent opens and closes the sheet through the ref, and the two buttons only report the choice
 * through callbacks.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

interface Props {
  /**
   * Goes straight to the sheet, so the owner of the ref controls when it shows.
   */
  ref?: Ref<ModalHandle>;
  /**
   * Nothing here closes the sheet after a press, so both handlers have to do that themselves.
   */
  onSkip: () => void;
  onCancel: () => void;
  /**
   * Also the prefix of the banner's ID, which ends in -warning-banner.
   */
  testID?: string;
}

/** Warns that a portal may take days to verify the bank account. */
export const OAPortalSkipVerificationModal = ({
  ref,
  onSkip,
  onCancel,
  testID = 'oa-portal-skip-verification-modal',
}: Props) => {
  const { t } = useTranslation('oaPortalSkipVerificationModal');
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('title')}
      body={
        <NudgeBanner
          intent={NudgeBannerIntent.DANGER}
          contentAlignY="top"
          testID={`${testID}-warning-banner`}
        >
          <Typography type="body.md">
            <Trans
              ns="oaPortalSkipVerificationModal"
              i18nKey="warningMessage"
              components={{ b: <Typography type="body.md.bold" /> }}
            />
          </Typography>
        </NudgeBanner>
      }
      primaryButtonText={t('skipCTA')}
      primaryButtonColor="destructive"
      onPrimaryPress={onSkip}
      secondaryButtonText={t('cancelCTA')}
      onSecondaryPress={onCancel}
      testID={testID}
    />
  );
};
