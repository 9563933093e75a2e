/*
 * Pairs a text link with the fees sheet that it opens. The link keeps its own props and hands the
 * remaining fee figures to OnboardingFeesModal unchanged, so a new field in FeeFigures reaches the
 * sheet without an edit here.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';

import { OnboardingFeesModal, type FeeFigures } from './OnboardingFeesModal';

const { stacks } = getTheme().spacing;
const { PifLearnMoreFeesLinkClickedAnalyticsEvent } = AnalyticsV2.PayInFullOnboardingEvents;

interface LearnMoreFeesLinkProps extends FeeFigures {
  label: string;
  onPress?: () => void;
  /**
   * Off by default; it adds the pay-in-full event and does not replace onPress.
   */
  shouldLogPifAnalytics?: boolean;
  testID?: string;
}

export function LearnMoreFeesLink({
  label,
  onPress,
  shouldLogPifAnalytics = false,
  testID,
  ...figures
}: LearnMoreFeesLinkProps) {
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();
  // Logging is started but not awaited, so a slow event does not delay the sheet. The caller's
  // onPress runs before the sheet opens.
  const press = () => {
    if (shouldLogPifAnalytics) void logEvent(PifLearnMoreFeesLinkClickedAnalyticsEvent());
    onPress?.();
    openModal();
  };
  return (
    <Box alignX="left" paddingTop={stacks.spacing_100}>
      <LinkText type="body.md.hyperlink" onPress={press} testID={testID}>
        {label}
      </LinkText>
      <OnboardingFeesModal ref={modalRef} {...figures} />
    </Box>
  );
}
