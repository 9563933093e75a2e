/*
 * Renders the bottom sheet that explains a denial, with translated paragraphs followed by a
 * bulleted list. The parent opens it through the ref and passes closeModal, which the primary
 * button calls. Opening and dismissing are each logged as an analytics event through the sheet's
 * own callbacks, so the component keeps no open or closed state itself.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { ListItem } from '@qvo/design-system/cards/BulletListItem';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();
const ICON_SIZE = 32;
const {
  PaymentPlanSelectionPifOnlyHelpMenuClosedAnalyticsEvent,
  PaymentPlanSelectionPifOnlyHelpMenuOpenedAnalyticsEvent,
} = AnalyticsV2.OnboardingMoveInEvents;

interface DeniedHelpModalProps {
  /**
   * Taken as an ordinary prop and handed on to BottomSheet, so the handle the parent holds is the
   * sheet's own.
   */
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export function DeniedHelpModal({ ref, closeModal }: DeniedHelpModalProps) {
  const { t } = useTranslation('deniedHelpModal');
  const { logEvent } = useAnalytics();
  // Looks up body.<key> and uses part only for the test id, so paragraph2Header is found under
  // denied-help-modal-paragraph-2-header. Renaming a translation key therefore leaves the test ids
  // alone.
  const renderText = (key: string, part: string, type: 'body.md' | 'body.md.bold' = 'body.md') => (
    <Typography type={type} testID={`denied-help-modal-${part}`}>
      {t(`body.${key}`)}
    </Typography>
  );
  // The button just closes the sheet. The closed event comes from onDismiss, so logging it in the
  // button's handler as well would count one closing twice.
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="denied-help-modal"
      icon={
        <QuestionMarkCircleIcon width={ICON_SIZE} height={ICON_SIZE} color={tokens['icon.brand']} />
      }
      title={t('title')}
      onOpen={() => void logEvent(PaymentPlanSelectionPifOnlyHelpMenuOpenedAnalyticsEvent())}
      onDismiss={() => void logEvent(PaymentPlanSelectionPifOnlyHelpMenuClosedAnalyticsEvent())}
      primaryButtonText={t('cta')}
      onPrimaryPress={closeModal}
    >
      <Stack space={stacks.spacing_50}>
        {renderText('paragraph1', 'paragraph-1')}
        {renderText('paragraph2Header', 'paragraph-2-header', 'body.md.bold')}
        {renderText('paragraph2', 'paragraph-2')}
        {renderText('list1Header', 'list-1-header', 'body.md.bold')}
        {[1, 2, 3].map((number) => (
          <ListItem
            key={number}
            align="top"
            text={t(`body.list1Bullet${number}`)}
            testID={`denied-help-modal-list-1-bullet-${number}`}
          />
        ))}
      </Stack>
    </BottomSheet>
  );
}
