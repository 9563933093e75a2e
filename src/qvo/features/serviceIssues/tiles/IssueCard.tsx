/*
 * Draws a coloured card with an optional header, a rich-text message and up to two buttons. The
 * caller passes translation keys rather than finished texts; the card looks them up in one
 * namespace and fills them with one set of values. Severity picks the colours, and headerType lets
 * each kind of tile set its own heading size.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { TypeName } from '@qvo/design-system/theme/typeScale';
import { Typography } from '@qvo/design-system/theme/Typography';

import { ServiceIssueLightSeverity } from '../ServiceIssueLightSeverity';

/**
 * Read once when the module loads, so the spacing does not follow a later change of theme.
 */
const { stacks } = getTheme().spacing;

/**
 * Needs an entry for each severity a caller can pass, since the card spreads the result straight
 * into the Box. The const assertion keeps the token names as literal types.
 */
const colors = {
  [ServiceIssueLightSeverity.DANGER]: {
    background: 'tokens.surface.critical',
    border: 'tokens.border.critical.subdued',
  },
  [ServiceIssueLightSeverity.WARNING]: {
    background: 'tokens.surface.warning',
    border: 'tokens.border.warning.subdued',
  },
  [ServiceIssueLightSeverity.INFO]: {
    background: 'tokens.surface.callout',
    border: 'tokens.border.subdued',
  },
} as const;

export interface IssueCardProps {
  /**
   * Every key is optional: a missing header leaves out its element, and a missing button label
   * becomes an empty text.
   */
  translationKeys?: {
    header?: string;
    message?: string;
    leftCtaLabel?: string;
    rightCtaLabel?: string;
  };
  /**
   * Must be the namespace that holds all the keys above. It falls back to 'multiBill'.
   */
  translationNamespace?: string;
  /**
   * Values for the placeholders, shared by header, message and labels.
   */
  translationOptions?: Record<string, unknown>;
  /** Without it there are no buttons at all. */
  leftCTA?: { onPress?: () => void };
  /**
   * An object without onPress still draws its button; pressing it then does nothing.
   */
  rightCTA?: { onPress?: () => void };
  /**
   * Falls back to WARNING.
   */
  severity?: ServiceIssueLightSeverity;
  testID?: string;
}

/** The card behind the light tile and the tile of a portal bill. */
export function IssueCard({
  translationKeys: keys = {},
  translationNamespace: ns = 'multiBill',
  translationOptions: values = {},
  leftCTA,
  rightCTA,
  severity = ServiceIssueLightSeverity.WARNING,
  headerType,
  testID,
}: IssueCardProps & { headerType: TypeName }) {
  const { t } = useTranslation(ns);
  // Skips the lookup when there is no key, so t is never called with undefined.
  const text = (key?: string) => (key ? t(key, values) : '');

  return (
    <Box
      {...colors[severity]}
      radius="lg"
      padding={stacks.spacing_100}
      gap={stacks.spacing_100}
      testID={testID}
    >
      <Stack space={stacks.spacing_50}>
        {keys.header ? <Typography type={headerType}>{text(keys.header)}</Typography> : null}
        <RichText ns={ns} i18nKey={keys.message} values={values} testID={`${testID}-description`} />
      </Stack>
      {leftCTA && (
        <Inline alignY="center" space={stacks.spacing_50}>
          <Button
            size="sm"
            label={text(keys.leftCtaLabel)}
            onPress={() => leftCTA.onPress?.()}
            testID={`${testID}-cta-button`}
          />
          {rightCTA && (
            <LinkButton
              size="sm"
              label={text(keys.rightCtaLabel)}
              onPress={() => rightCTA.onPress?.()}
              testID={`${testID}-secondary-button`}
            />
          )}
        </Inline>
      )}
    </Box>
  );
}
