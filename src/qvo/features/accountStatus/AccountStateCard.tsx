/*
 * Lays out an icon, a title, a description, an optional note and at most one button on a surface.
 * Title, description and button label are looked up by key in the given namespace and share one
 * set of interpolation values.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Button, type ButtonProps } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, not on each render.
 */
const { stacks } = getTheme().spacing;

interface Props {
  /**
   * Without `ctaLabel` there is no button, even if a handler is given.
   */
  translationKeys?: { title: string; description: string; ctaLabel?: string };
  translationNamespace?: string;
  translationOptions?: Record<string, unknown>;
  /**
   * Shown as it is, without translation, so the caller passes finished text; an empty string shows
   * nothing.
   */
  note?: string;
  icon?: ReactNode;
  iconAlignment?: 'left' | 'center' | 'center-padded';
  /** The button shows only with both this and a `ctaLabel` key. */
  onCtaPress?: () => void;
  ctaLoading?: boolean;
  /**
   * Spread first on the button, so the card's own label, handler, loading state and test id win
   * over the same props here.
   */
  buttonProps?: ButtonProps;
  /**
   * Also names the button: 'account-state-card' gives 'account-state-card-cta', the id that the
   * tests press.
   */
  testID?: string;
}

/** The state that an account is in, and the one thing to do about it. */
export function AccountStateCard({
  translationKeys: keys,
  translationNamespace: ns,
  translationOptions: values = {},
  note,
  icon,
  iconAlignment = 'center',
  onCtaPress,
  ctaLoading,
  buttonProps,
  testID,
}: Props) {
  // Without a namespace, `useTranslation` falls back to the default one.
  const { t } = useTranslation(ns);
  // 'center-padded' is treated like 'center' here; 'left' is the one value that moves the icon and
  // the texts.
  const align = iconAlignment === 'left' ? 'left' : 'center';

  return (
    <Surface radius="lg" padding={stacks.spacing_100} gap={stacks.spacing_150} testID={testID}>
      <Box alignX={align}>{icon}</Box>
      <Stack space={stacks.spacing_75}>
        <RichText ns={ns} i18nKey={keys?.title} values={values} type="hero.md" align={align} />
        <RichText ns={ns} i18nKey={keys?.description} values={values} align={align} />
        {note ? <Typography align={align}>{note}</Typography> : null}
      </Stack>
      {keys?.ctaLabel && onCtaPress ? (
        <Button
          {...buttonProps}
          label={t(keys.ctaLabel, values)}
          onPress={() => onCtaPress()}
          loading={ctaLoading}
          testID={`${testID}-cta`}
        />
      ) : null}
    </Surface>
  );
}
