/*
 * Renders the help menu row that leads to help content and picks the destination on press. The
 * self-help experiment decides between a screen inside the app and an external help link, and for
 * the link the kind of customer decides which page opens. Each path logs its own event before it
 * navigates, and both end by closing the menu.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { ModalMenuOptionItem } from '@qvo/design-system/sheets/ModalMenuOptionItem';
import { useSelfHelpExperiment } from '@qvo/experimentation/eligibility/useSelfHelpExperiment';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { EmbedFlowType } from '@qvo/providers/embed/useEmbedStore';
import { OrvaLink } from '@qvo/utils/links/orvaLink';

import { HELP_HOME } from './helpSite';
import type { MenuOptionProps } from './MenuModal';
import { useHelpLinks } from './useHelpLinks';

const {
  HelpCenterNewExperienceClickedAnalyticsEvent,
  HelpCenterOldExperienceClickedAnalyticsEvent,
} = AnalyticsV2.HelpCenterEvents;

/**
 * Shared by both click events, so the old and new experience can be compared for the same entry
 * point.
 */
const source = 'menu_modal';

/** Opens the in-app help center where it is enabled, and the help site otherwise. */
export function HelpCenterOption({ closeModal }: MenuOptionProps) {
  const { t } = useTranslation('helpMenuModal');
  const { logEvent } = useAnalytics();
  const { isSelfHelpExperimentEnabled } = useSelfHelpExperiment();
  const { openHelpLink } = useHelpLinks();
  const { isCCOAUser } = useIsCCOAUser();
  const { flowType } = useEmbed();
  // Either condition is enough. It matters for the help link alone; the in-app screen is the same
  // for everyone.
  const isAboutBills = isCCOAUser || flowType === EmbedFlowType.BILLS;

  const openHelpCenter = () => {
    if (isSelfHelpExperimentEnabled) {
      void logEvent(HelpCenterNewExperienceClickedAnalyticsEvent({ source }));
      // What it offers to do is about the current month.
      useBillStatusStore.getState().clear();
      router.push(Screens.HELP_HOME);
    } else {
      // Neither the event nor the link is awaited, so the menu closes without waiting for them.
      void logEvent(HelpCenterOldExperienceClickedAnalyticsEvent({ source }));
      void openHelpLink(isAboutBills ? OrvaLink.HELP_HOME_EVERYDAY_BILLS : HELP_HOME);
    }
    // Runs after both branches and passes no option name, so the layout isn't told which row
    // closed the menu.
    closeModal();
  };

  return (
    <ModalMenuOptionItem
      label={t('helpCenter')}
      icon={QuestionMarkCircleIcon}
      testID="help-center"
      analyticsEventToFireOnPress={Analytics.Events.HELP_MENU_HELP_CENTER_CLICKED}
      onPress={openHelpCenter}
    />
  );
}
