/*
 * Gives the P2P pages one shared header style and sends the group's index route on to the rent
 * amount confirmation.
 */
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { Redirect } from '@qvo/navigation/Redirect';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';

import { backHeaderOn } from './screenOptions';

/**
 * contentStyle must follow the spread, or the header's dark color would fill the page too.
 */
const screenOptions: ScreenOptions = {
  ...backHeaderOn('background.dark'),
  contentStyle: { backgroundColor: getTheme().colors.tokens['surface.subdued'] },
};

export const P2PLayout = () => <Stack screenOptions={screenOptions} />;

export const P2PIndex = () => <Redirect href={Screens.P2P_CONFIRM_RENT_AMOUNT} />;
