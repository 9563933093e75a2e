/*
 * Draws the top bar of the settings index, with the page title on the left and one help button on
 * the right. The self-help experiment decides what that button is: a link to the help home screen,
 * or a shortcut that opens the chatbot. Each press logs its analytics first and then acts, without
 * waiting for the logging to finish.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChatIcon, QuestionMarkCircleOutlineIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useSelfHelpExperiment } from '@qvo/experimentation/eligibility/useSelfHelpExperiment';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { SettingsHelpCenterClickedAnalyticsEvent, SettingsContactUsClickedAnalyticsEvent } =
  AnalyticsV2.SettingsEvents;
const { HelpCenterNewExperienceClickedAnalyticsEvent } = AnalyticsV2.HelpCenterEvents;

const { spacing } = getTheme();

function SettingsHeaderLeft() {
  const { t } = useTranslation('settings');
  return (
    <Box marginY={1}>
      <Typography type="hero.md">{t('settingsHeader')}</Typography>
    </Box>
  );
}

function SettingsHeaderRight() {
  const { t } = useTranslation('settings');
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();
  const { isSelfHelpExperimentEnabled } = useSelfHelpExperiment();

  // Two events go out for one press: one for the new help experience, tagged with the header as
  // its source, and the general help center click.
  const openHelp = () => {
    void logEvent(HelpCenterNewExperienceClickedAnalyticsEvent({ source: 'header' }));
    void logEvent(SettingsHelpCenterClickedAnalyticsEvent());
    router.push(Screens.HELP_HOME);
  };
  const openChat = () => {
    void logEvent(SettingsContactUsClickedAnalyticsEvent());
    void openChatbot();
  };

  // The name does double duty as translation key and test ID suffix, so 'help' gives the label
  // t('help') and the ID settings-help. Renaming it means changing the translations and the tests
  // that look for it.
  const { name, Icon, onPress } = isSelfHelpExperimentEnabled
    ? { name: 'help', Icon: QuestionMarkCircleOutlineIcon, onPress: openHelp }
    : { name: 'chat', Icon: ChatIcon, onPress: openChat };
  return (
    <LinkButton
      size="smWithoutPadding"
      hitSlop={10}
      label={t(name)}
      leftIcon={<Icon width={24} height={24} />}
      testID={`settings-${name}`}
      onPress={onPress}
    />
  );
}

export function SettingsIndexHeader() {
  const insets = useSafeAreaInsets();
  // The top inset is padding on the outer box, so the lighter background also fills the area
  // behind the status bar while the row starts below it.
  return (
    <Box background="tokens.background.lighter" style={{ paddingTop: insets.top }}>
      <Box
        direction="row"
        alignX="between"
        alignY="center"
        paddingX={4}
        paddingTop={4}
        paddingBottom={2}
        style={{ minHeight: spacing.spacing_275 }}
      >
        <SettingsHeaderLeft />
        <SettingsHeaderRight />
      </Box>
    </Box>
  );
}
