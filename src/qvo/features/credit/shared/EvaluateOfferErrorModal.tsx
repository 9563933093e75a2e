/*
 * Explains a failed offer evaluation in a bottom sheet, which the parent opens through the ref and
 * closes through closeModal. The body is either the given message or a translated text with an
 * inline support link.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { Trans } from '@qvo/locales/Trans';

interface Props {
  ref?: Ref<ModalHandle>;
  /** The server's message. Without one, the sheet links to support. */
  message?: string;
  closeModal: () => void;
}

export function EvaluateOfferErrorModal({ ref, message, closeModal }: Props) {
  const { t } = useTranslation('evaluateOfferErrorModal');
  const { openChatbot } = useHelpLinks();

  const askSupport = () => {
    // The sheet closes first so that it doesn't stay open over the chatbot.
    closeModal();
    void openChatbot();
  };
  // Trans puts this element where the translation has its styledLink tag, and the tag's content
  // becomes the link text.
  const supportLink = (
    <LinkText
      inline
      type="body.md"
      onPress={askSupport}
      testID="evaluate-offer-modal-contact-support"
    />
  );
  // An empty message counts as none because of the ||, so the sheet never has a blank body.
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('defaultHeader')}
      body={
        message || (
          <Typography type="body.md">
            <Trans t={t} i18nKey="defaultBody" components={{ styledLink: supportLink }} />
          </Typography>
        )
      }
      primaryButtonText={t('cta')}
      onPrimaryPress={closeModal}
      testID="evaluate-offer-error-modal"
    />
  );
}
