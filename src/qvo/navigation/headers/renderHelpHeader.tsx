/*
 * Draws the right side of a header: a help button plus whatever suits the surroundings. The
 * exported function only closes over the props and hands back a renderer; that renderer decides on
 * each call whether the app sits in a host frame. Framed, the row can hold settings, help and
 * close; otherwise it holds help and the own-product button. Hooks live in the components, not in
 * the renderer, so a header may call the renderer as a plain function.
 */
import { useTranslation } from 'react-i18next';

import { CloseIcon, EmbedSettingsIcon, QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import { isInIframe } from '@qvo/utils/embedding';

import { OwnProductButton } from './OwnProductButton';

interface HelpHeaderProps {
  /** Usually opens the layout's help menu. */
  onPress: () => void;
  /** Leaves out the settings button that shows inside a host frame. */
  hideEmbedSettings?: boolean;
}

function HeaderHelp({ onPress }: HelpHeaderProps) {
  const { t } = useTranslation('helpMenuModal');
  return (
    <CircleIconButton
      icon={QuestionMarkCircleIcon}
      onPress={onPress}
      testID="header-help"
      accessibilityLabel="Button"
      accessibilityHint={t('helpCenter')}
    />
  );
}

/** Inside a partner's page the header is also the way to the settings and out of the frame. */
function FramedHeaderHelp({ onPress, hideEmbedSettings }: HelpHeaderProps) {
  const { productStatus } = useAccount();
  const { fireEmbedClosed } = useEmbedIframeEvents();

  // Settings need an active product as well as the caller's consent. Leaving `hideEmbedSettings`
  // out counts as consent, so with any other status the row shrinks to help and close.
  return (
    <Box direction="row" gap={0.5} alignY="center">
      {!hideEmbedSettings && productStatus === ProductConnectionStatus.ACTIVE && (
        <CircleIconButton
          icon={EmbedSettingsIcon}
          iconColor={getTheme().colors.tokens['icon.brand.dark']}
          onPress={() => router.push(Screens.EMBED_SETTINGS)}
          accessibilityLabel="Settings"
        />
      )}
      <HeaderHelp onPress={onPress} />
      <CircleIconButton icon={CloseIcon} onPress={fireEmbedClosed} accessibilityLabel="Close" />
    </Box>
  );
}

/** Creates the renderer for a header's help button. */
export function renderHelpHeader(props: HelpHeaderProps) {
  // The renderer keeps the props it was created with, so a changed `onPress` needs a new renderer.
  return function renderHelp() {
    if (isInIframe()) return <FramedHeaderHelp {...props} />;
    return (
      <Box direction="row" gap={0.5} alignY="center">
        <HeaderHelp {...props} />
        <OwnProductButton />
      </Box>
    );
  };
}
