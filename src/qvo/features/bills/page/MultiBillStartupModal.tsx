/*
 * Shows a welcome sheet with a hero image, a heading, three icon rows and one button. The parent
 * opens it through `ref`, while the button closes it from inside through `closeModal`. Opening
 * logs a view event, and pressing the button runs the parent's callbacks. The parent can therefore
 * tell a press from a swipe, because a swipe does not reach `onClose`.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Image } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  BuildingLibraryIconSolid,
  CalendarDaysIcon,
  MultiBillModalHeroPNG,
  ScissorsIcon,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

const { CcScreenWelcomeSheetViewedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsInAppEvents;

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Position matters: the icon at index 0 stands beside the text `items.0.label`, index 1 beside
 * `items.1.label`, and so on. Adding or reordering icons means changing the translations to match.
 * The list is fixed, so the index also serves as the React key.
 */
const itemIcons = [CalendarDaysIcon, ScissorsIcon, BuildingLibraryIconSolid];
/**
 * The name `bold` must match the tag used in the translated item texts, since `Trans` looks
 * components up by that name.
 */
const markup = { bold: <Typography type="body.bold" /> };

const styles = createStyleSheet(({ radius }) => ({
  hero: {
    width: '100%',
    height: 200,
    borderTopLeftRadius: radius.xxxl,
    borderTopRightRadius: radius.xxxl,
  },
}));

interface Props {
  ref?: Ref<ModalHandle>;
  onCtaPress?: () => void;
  /** Called by the button only, not when the sheet is swiped away. */
  onClose?: () => void;
}

export function MultiBillStartupModal({ ref, onCtaPress, onClose }: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'startupModal' });
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);

  // Asks the sheet to close first, then runs `onCtaPress`, then `onClose`. Both callbacks are
  // optional, and an exception in `onCtaPress` would keep `onClose` from running.
  const handlePress = () => {
    closeModal();
    onCtaPress?.();
    onClose?.();
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="custom"
      testID="bills-welcome-sheet"
      onOpen={() => void logEvent(CcScreenWelcomeSheetViewedAnalyticsEvent())}
    >
      <Image source={MultiBillModalHeroPNG} resizeMode="cover" style={styles.hero} />
      <Stack space={stacks.spacing_150} padding={stacks.spacing_150}>
        <Stack space={stacks.spacing_50}>
          <Typography type="hero.sm.expressive" align="center">
            {t('header')}
          </Typography>
          <Typography type="body.bold" color="tokens.text.subdued" align="center">
            {t('subheader', { billerName: 'Teskan' })}
          </Typography>
        </Stack>
        <Stack space={stacks.spacing_75}>
          {itemIcons.map((Icon, index) => (
            <Columns key={index} space={stacks.spacing_75} alignY="center">
              <Icon width={16} height={16} color={colors.tokens['icon.primary']} />
              <Column>
                <Typography>
                  <Trans t={t} i18nKey={`items.${index}.label`} components={markup} />
                </Typography>
              </Column>
            </Columns>
          ))}
        </Stack>
        <Button label={t('primaryCta')} onPress={handlePress} />
      </Stack>
    </BottomSheet>
  );
}
