/*
 * Offers support at the bottom of the help center in one of two forms. With a phone number, a
 * single button opens the sheet that lists the channels; without one, the two remaining channels
 * appear as links right in the footer. The channel functions come from the same hook that the
 * sheet uses.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ArrowTopRightOnSquareIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { GetHelpBottomSheet } from './GetHelpBottomSheet';
import { useHelpPhoneNumber } from './useHelpPhoneNumber';
import { useSupportChannels } from './useSupportChannels';

const { HelpStillNeedHelpClickedAnalyticsEvent } = AnalyticsV2.HelpCenterEvents;
const { stacks } = getTheme().spacing;
const ICON_SIZE = 20;

/**
 * The number is tested for truthiness, so an empty one counts as none. It is then passed down,
 * which spares `GetHelpButton` the missing case.
 */
export function HelpLandingPageFooter({ testID }: { testID: string }) {
  const { phoneNumber } = useHelpPhoneNumber();
  return (
    <Box testID={testID}>
      {phoneNumber ? <GetHelpButton phoneNumber={phoneNumber} /> : <HelpLinks />}
    </Box>
  );
}

/**
 * Separate from the footer so that the modal's hooks run only while there is a number. If the
 * number goes away, the button and its sheet are unmounted together.
 */
function GetHelpButton({ phoneNumber }: { phoneNumber: string }) {
  const { t } = useTranslation('help');
  const { logEvent } = useAnalytics();
  const { modalRef, openModal, closeModal } = useModalRef();
  // The log call is not awaited, so opening the sheet does not wait for analytics.
  const open = () => {
    void logEvent(HelpStillNeedHelpClickedAnalyticsEvent());
    openModal();
  };
  return (
    <>
      <Button
        color="secondary"
        label={t('footer.title')}
        onPress={open}
        testID="help-footer-still-need-help-button"
      />
      <GetHelpBottomSheet ref={modalRef} phoneNumber={phoneNumber} closeModal={closeModal} />
    </>
  );
}

/**
 * Has no row for calling, since it is rendered when there is no number. With the `footer` prefix,
 * `title` is the same key that the button above reads as `footer.title`.
 */
function HelpLinks() {
  const { t } = useTranslation('help', { keyPrefix: 'footer' });
  const { chat, browseArticles } = useSupportChannels();
  return (
    <>
      <Typography type="label">{t('title')}</Typography>
      <LinkRow
        label={t('browseArticles')}
        onPress={browseArticles}
        testID="help-footer-browse-articles-button"
      />
      <Divider />
      <LinkRow label={t('chatWithUs')} onPress={chat} testID="help-footer-chat-button" />
    </>
  );
}

/**
 * Whatever is left after the label, which is the press handler and the test id, goes to the
 * pressable. The role is `link`, matching the icon for leaving the app's page.
 */
const LinkRow = ({ label, ...props }: { label: string; onPress: () => void; testID: string }) => (
  <AnimatedPressable accessibilityRole="link" {...props}>
    <Columns alignX="between" alignY="center" paddingY={stacks.spacing_100}>
      <Typography type="body.md">{label}</Typography>
      <ArrowTopRightOnSquareIcon width={ICON_SIZE} height={ICON_SIZE} />
    </Columns>
  </AnimatedPressable>
);
