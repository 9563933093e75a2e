import type { ComponentProps } from 'react';

import { getTheme } from '@qvo/design-system/theme/theme';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';

import { BillerMultilineHeader } from './BillerMultilineHeader';

const backgroundColor = getTheme().colors.tokens['background.lighter'];

/** A light header without a title, with the back button. */
export const billerScreenOptions: ScreenOptions = {
  headerShadowVisible: false,
  headerBackVisible: false,
  headerTitle: '',
  headerLeft: renderDefaultBackHeader,
  headerStyle: { backgroundColor },
  contentStyle: { backgroundColor },
};

type HeaderProps = ComponentProps<typeof BillerMultilineHeader>;

/** Replaces the stack's header with the two-line one, by default with the back button. */
export const twoLineHeader = (
  i18nKey: string,
  props: Partial<HeaderProps> = {},
): ScreenOptions => ({
  header: () => (
    <BillerMultilineHeader i18nKey={i18nKey} leftIcon={renderDefaultBackHeader()} {...props} />
  ),
});
