/*
 * Explains the membership fee in an info sheet with a link to further reading. The caller holds
 * the sheet's handle: it opens the sheet through the ref and passes in the function that closes
 * it.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

const { stacks } = getTheme().spacing;

interface LearnAboutMembershipFeeModalProps {
  ref?: Ref<ModalHandle>;
  /**
   * Both the button and the link run this, so it has to close the very sheet that ref points to.
   */
  closeModal: () => void;
}

export function LearnAboutMembershipFeeModal({
  ref,
  closeModal,
}: LearnAboutMembershipFeeModalProps) {
  const { t } = useTranslation('confirmSchedule');
  // The sheet is closed before the link opens, so that it is not still in the way when the user
  // comes back.
  const learnMore = () => {
    closeModal();
    openUrl(OrvaLink.MONTHLY_MEMBERSHIP_FEE);
  };
  // The body is an element instead of a plain string, so that the link can sit below the text
  // inside the sheet.
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="learn-about-membership-fee-modal"
      title={t('confirmScheduleMembershipFeeModalHeader')}
      body={
        <Stack space={stacks.spacing_50}>
          <Typography type="body.md">{t('confirmScheduleMembershipFeeModalBody')}</Typography>
          <LinkText
            type="body.md.hyperlink"
            testID="learn-about-membership-fee-link"
            onPress={learnMore}
          >
            {t('confirmScheduleMembershipFeeModalLink')}
          </LinkText>
        </Stack>
      }
      primaryButtonText={t('confirmScheduleMembershipFeeModalCta')}
      onPrimaryPress={closeModal}
    />
  );
}
