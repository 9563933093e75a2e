/*
 * Lays out the developer screens as one stack with a shared header, and keeps them out of reach
 * when the developer menu is disabled. The experiments and feature flags screens add an info
 * button to their header. Each button opens a modal that is rendered beside the stack, so it is
 * connected through a ref held here.
 */
import { Stack } from 'expo-router';

import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Redirect } from '@qvo/navigation/Redirect';
import { goBackOr } from '@qvo/navigation/router';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';

import {
  DevAboutExperimentOverridesModal,
  DevAboutFeatureFlagOverridesModal,
} from './flags/aboutOverrides';

/**
 * Applies to each screen in the stack. A screen's own options are merged over these, so those that
 * only set a title keep the back button.
 */
const screenOptions: ScreenOptions = {
  headerTitleAlign: 'center',
  contentStyle: { backgroundColor: getTheme().colors.tokens['background.lighter'] },
  headerBackVisible: false,
  // Takes the place of the native back button hidden above. HOME is the target for when there is
  // nothing to go back to, for example after opening a screen directly by its path.
  headerLeft: () => <LinkButton size="sm" label="Back" onPress={() => goBackOr(Screens.HOME)} />,
};

/**
 * Sets only the title and the right side of the header, so the shared left button remains.
 */
const withInfoButton = (title: string, testID: string, onPress: () => void): ScreenOptions => ({
  title,
  headerRight: () => (
    <CircleIconButton
      icon={QuestionMarkCircleIcon}
      onPress={onPress}
      accessibilityLabel="Info"
      testID={testID}
    />
  ),
});

/** In a production build every developer route redirects home. */
export function DevMenuLayout() {
  // Both hooks run before the early return below, because React needs the same hooks in the same
  // order on each render.
  const { modalRef: experimentsRef, openModal: openExperimentsInfo } = useModalRef();
  const { modalRef: flagsRef, openModal: openFlagsInfo } = useModalRef();

  // Returns before the stack is rendered, so none of the developer screens mounts, not even one
  // opened by its path.
  if (!ENABLE_DEV_MENU) return <Redirect href={Screens.HOME} />;
  return (
    <>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="index" options={{ title: '🛠️ Orva Dev Menu' }} />
        <Stack.Screen
          name="experiments"
          options={withInfoButton('🧪 Experiments', 'experiments-info', openExperimentsInfo)}
        />
        <Stack.Screen
          name="feature-flags"
          options={withInfoButton('🚩 Feature Flags', 'feature-flags-info', openFlagsInfo)}
        />
        <Stack.Screen name="environments" options={{ title: '🌍 Environments' }} />
        <Stack.Screen name="dev-auth" options={{ title: '🔑 Dev Auth' }} />
        <Stack.Screen name="impersonate" options={{ title: '🎭 Impersonate' }} />
        <Stack.Screen name="persistent-state" options={{ title: '🗄️ Persistent State' }} />
        <Stack.Screen
          name="payment-plan-selection"
          options={{ title: '💳 Payment Plan Selection' }}
        />
      </Stack>
      <DevAboutExperimentOverridesModal ref={experimentsRef} />
      <DevAboutFeatureFlagOverridesModal ref={flagsRef} />
    </>
  );
}
