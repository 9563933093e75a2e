/*
 * Explains the credit line in an informational bottom sheet. The parent opens it through the ref
 * it passes in, while the sheet closes itself from its main button or from the link inside the
 * text. The paragraphs are translated strings that can embed bold text and that link.
 */
import { Analytics } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { Trans } from '@qvo/locales/Trans';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

/**
 * Translation keys in display order. Each also serves as the React key of its paragraph, so a key
 * must not appear twice.
 */
const PARAGRAPHS = [
  'creditLineCreditLineDefinition',
  'creditLineCreditLimitDefinition',
  'creditLineBody1',
  'creditLineLearnMore',
];

export function CreditLineModal({ ref }: { ref?: Ref<ModalHandle> }) {
  const { t } = useTranslation('membership');
  const { logEvent } = useAnalytics();
  const { openHelpLink } = useHelpLinks();
  const { modalRef, closeModal } = useOwnModal(ref);

  // The sheet is told to close before the help link opens, so that it is not left standing over
  // the page when the customer comes back.
  const learnMore = () => {
    void logEvent(Analytics.Events.SETTINGS_MEMBERSHIP_CREDIT_LINE_LNK_CLKD);
    closeModal();
    void openHelpLink(OrvaLink.CREDIT_LINE_UTILIZATION);
  };
  // The property names here are the ones the translated strings refer to, so renaming one means
  // changing the translations as well. All the paragraphs receive the same set, whether they use
  // it or not.
  const components = {
    bold: <Typography type="body.md.bold" />,
    styledLink: (
      <LinkText
        inline
        type="body.md"
        testID="learn-more-about-credit-line-link"
        onPress={learnMore}
      />
    ),
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="credit-line-modal"
      title={t('creditLineModalHeader')}
      body={
        <Stack space={4}>
          {PARAGRAPHS.map((key) => (
            <Typography key={key} type="body.md">
              <Trans t={t} i18nKey={key} components={components} />
            </Typography>
          ))}
        </Stack>
      }
      primaryButtonText={t('creditLineCta')}
      onPrimaryPress={closeModal}
    />
  );
}
