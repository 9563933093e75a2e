/*
 * Shows the approval to pay in full, a hint, the plan itself and a link that opens an explanation.
 * The plan is drawn by the same accordion as in the control layout, and the props go to it
 * untouched. The help sheet is mounted along with the page and is opened and closed through a
 * shared modal ref.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SparkleBillImage } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import {
  NudgeBanner,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { ControlContent } from './ControlContent';
import { PIFOnlyHelpModal } from './PIFOnlyHelpModal';
import type { PlanLayoutProps } from './planLayout';

const { stacks } = getTheme().spacing;
const { PaymentPlanSelectionPifOnlyHelpCtaClickedAnalyticsEvent } =
  AnalyticsV2.OnboardingMoveInEvents;

/** For users who are only approved to pay in full. */
export function PIFOnly(props: PlanLayoutProps) {
  const { t } = useTranslation('onboardingCustomizeLoanDuration');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal, closeModal } = useModalRef();

  // Logs the press on the link; the sheet logs its own opening separately, so one press leads to
  // two different events.
  const explain = () => {
    void logEvent(PaymentPlanSelectionPifOnlyHelpCtaClickedAnalyticsEvent());
    openModal();
  };
  // With one plan in the props, ControlContent makes its item not selectable, which is why no
  // radio icon appears. The modal needs the same modalRef that openModal acts on.
  return (
    <Stack space={stacks.spacing_150}>
      <Box alignX="center">
        <SparkleBillImage />
      </Box>
      <Typography type="hero.md" align="center" testID="pif-only-title">
        {t('pifOnly.title')}
      </Typography>
      <NudgeBanner
        intent={NudgeBannerIntent.INFO}
        icon={NudgeBannerIcon.LIGHTBULB}
        contentAlignY="top"
        size="lg"
        testID="pif-only-nudge-banner"
      >
        {t('pifOnly.nudge')}
      </NudgeBanner>
      <ControlContent {...props} />
      <LinkButton label={t('pifOnly.helpCta')} onPress={explain} testID="pif-only-help-cta" />
      <PIFOnlyHelpModal ref={modalRef} closeModal={closeModal} />
    </Stack>
  );
}
