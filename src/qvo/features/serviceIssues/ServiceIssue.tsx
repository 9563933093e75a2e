/*
 * Draws a warning tile from translation keys rather than finished texts. The namespace and the
 * values apply to the header, the description and both button labels alike, so one set of options
 * has to cover every placeholder. The buttons appear only when an action and its label come
 * together.
 */
import { useTranslation } from 'react-i18next';

import { CardActions, type CardAction } from '@qvo/design-system/cards/CardActions';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

export interface ServiceIssueProps {
  /**
   * Each key is looked up in `translationNamespace`, which falls back to `serviceIssue`.
   */
  translationKeys?: {
    header?: string;
    status?: string;
    leftCtaLabel?: string;
    rightCtaLabel?: string;
  };
  translationNamespace?: string;
  translationOptions?: Record<string, unknown>;
  leftCTA?: CardAction;
  rightCTA?: CardAction;
  testID?: string;
}

/** The warning tile: what went wrong and up to two buttons to fix it. */
export function ServiceIssue({
  translationKeys: keys = {},
  translationNamespace: ns = 'serviceIssue',
  translationOptions: values = {},
  leftCTA,
  rightCTA,
  testID = 'service-issue',
}: ServiceIssueProps) {
  const { t } = useTranslation(ns);
  // A missing key gives undefined instead of being passed to `t`.
  const text = (key?: string) => key && t(key, values);
  // An action without a label does not count. With a `leftCTA` but no `leftCtaLabel`, and nothing
  // on the right, the whole button row is left out, so no empty row adds a gap.
  const hasButtons = Boolean((leftCTA && keys.leftCtaLabel) || (rightCTA && keys.rightCtaLabel));

  return (
    <Box
      background="tokens.surface.warning"
      border="tokens.surface.warning.medium"
      radius="xl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_100}
      testID={testID}
    >
      <Stack space={stacks.spacing_50}>
        <Typography type="section.title">{text(keys.header)}</Typography>
        <RichText
          ns={ns}
          i18nKey={keys.status}
          values={values}
          testID={`${testID}-string-description`}
        />
      </Stack>
      {hasButtons && (
        <CardActions
          left={leftCTA && { ...leftCTA, label: text(keys.leftCtaLabel) }}
          right={rightCTA && { ...rightCTA, label: text(keys.rightCtaLabel) }}
          testID={testID}
        />
      )}
    </Box>
  );
}
