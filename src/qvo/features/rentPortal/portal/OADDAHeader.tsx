/*
 * Draws the bar at the top of the portal page, with a help button, the logo and a close button.
 * Help opens a tooltip inside a transparent full-screen modal, placed by measuring the button in
 * the window. A link in the tooltip closes it and opens the switch confirmation. The tooltip's
 * visibility is React state in a hook, while the confirmation is opened through a ref.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CloseIcon, OrvaLogo, QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { DDAtoVCSwitchModal } from '@qvo/features/billDetails/DDAtoVCSwitchModal';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const {
  WebViewCloseTappedAnalyticsEvent,
  WebViewHelpIconTappedAnalyticsEvent,
  WebViewSwitchToVcSelectedAnalyticsEvent,
} = AnalyticsV2.OrvaVozezareEvents;

const { spacing } = getTheme();
const { stacks } = spacing;

/**
 * In density-independent pixels. Only the width is set here, no height.
 */
const TOOLTIP_WIDTH = 220;

export function OADDAHeader() {
  // Uses the default namespace for the close label, while the help label names its namespace in
  // the call.
  const { t } = useTranslation();
  const { logEvent } = useAnalytics();
  // The header adds the top inset to its own padding, since the page around it pads only the
  // bottom.
  const insets = useSafeAreaInsets();
  const { modalRef, openModal } = useModalRef();
  const { helpButton, isOpen, position, toggle, hide } = useTooltip();

  const openHelp = () => {
    void logEvent(WebViewHelpIconTappedAnalyticsEvent());
    toggle();
  };
  // Hides the tooltip first because it lives in a modal of its own. Left open, its full-screen
  // backdrop would still be there together with the confirmation.
  const openSwitch = () => {
    void logEvent(WebViewSwitchToVcSelectedAnalyticsEvent());
    hide();
    openModal();
  };
  const close = () => {
    void logEvent(WebViewCloseTappedAnalyticsEvent());
    // Without any history there is nothing to go back to, for example when the portal is the first
    // screen in the stack, so HOME is the fallback.
    if (router.canGoBack()) router.back();
    else router.dismissTo(Screens.HOME);
  };

  return (
    <>
      <Box
        direction="row"
        alignX="between"
        alignY="center"
        paddingX={stacks.spacing_100}
        paddingBottom={stacks.spacing_75}
        background="tokens.background.lighter"
        style={{ paddingTop: insets.top + spacing.spacing_75 }}
      >
        <View ref={helpButton} collapsable={false}>
          <IconButton
            Icon={QuestionMarkCircleIcon}
            accessibilityLabel={t('helpCenter', { ns: 'helpMenuModal' })}
            hitSlop={spacing.spacing_75}
            onPress={openHelp}
            testID="oa-dda-portal-question-mark-icon"
          />
        </View>
        <OrvaLogo />
        <IconButton
          Icon={CloseIcon}
          accessibilityLabel={t('goBackButtonLabel')}
          hitSlop={spacing.spacing_75}
          onPress={close}
          testID="oa-dda-portal-close-icon"
        />
      </Box>
      <FullScreenModal
        visible={isOpen}
        transparent
        animationType="none"
        statusBarTranslucent
        onRequestClose={hide}
        testID="oa-dda-portal-tooltip-modal"
      >
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={hide}
          testID="oa-dda-portal-tooltip-backdrop"
        />
        <FloatBox {...position} width={TOOLTIP_WIDTH}>
          <OAPortalDebitSwitchTooltip
            onSwitchToDebit={openSwitch}
            testID="oa-dda-portal-debit-switch-tooltip"
          />
        </FloatBox>
      </FullScreenModal>
      <DDAtoVCSwitchModal ref={modalRef} testID="oa-dda-portal-switch-confirmation-modal" />
    </>
  );
}

/** Places the tooltip right below the button that opens it. */
function useTooltip() {
  // Belongs on the View around the button. That View sets collapsable to false because Android may
  // otherwise flatten it away, and a flattened view can't be measured.
  const helpButton = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // Window coordinates. They fit the tooltip because its modal fills the screen and, on Android,
  // also extends under the status bar.
  const [position, setPosition] = useState({ top: 0, left: 0 });

  // Measures on each opening, not once on mount, so a changed inset or rotation is picked up the
  // next time. Closing needs no position and skips this.
  const toggle = () => {
    if (!isOpen) {
      // The callback gets x, y, width and height, so left comes before top. With a button at top
      // 60 and height 24, the tooltip starts at 84 plus the spacing. The result may arrive after
      // the modal is already visible, and the tooltip then moves on the next render.
      helpButton.current?.measureInWindow((left, top, _width, height) =>
        setPosition({ top: top + height + spacing.spacing_50, left }),
      );
    }
    setIsOpen(!isOpen);
  };
  // hide sets false instead of toggling, so calling it twice does no harm. The backdrop, the
  // system's close request and the switch link all use it.
  return { helpButton, isOpen, position, toggle, hide: () => setIsOpen(false) };
}

interface TooltipProps {
  /**
   * Called from the link in the title. The tooltip doesn't close itself, the header does that.
   */
  onSwitchToDebit: () => void;
  testID: string;
}

/**
 * The b tag in the translated title becomes the pressable link. A translation without that tag
 * would leave the tooltip with nothing to press.
 */
const OAPortalDebitSwitchTooltip = ({ onSwitchToDebit, testID }: TooltipProps) => {
  const { t } = useTranslation('oaPortalDebitSwitchTooltip');
  return (
    <Surface variant="brand" radius="sm" padding={stacks.spacing_75} testID={testID}>
      <Typography type="body.md">
        <Trans
          ns="oaPortalDebitSwitchTooltip"
          i18nKey="title"
          components={{
            b: (
              <LinkText
                inline
                type="body.md.bold"
                onPress={onSwitchToDebit}
                testID={`${testID}-switch-link`}
              />
            ),
          }}
        />
      </Typography>
      <Typography type="caption" color="tokens.text.subdued">
        {t('note')}
      </Typography>
    </Surface>
  );
};
