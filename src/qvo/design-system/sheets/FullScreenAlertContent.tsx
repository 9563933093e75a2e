/*
 * Renders a status message for a page: an icon, a title, a description and up to two buttons. The
 * icon is the caller's own or, failing that, one chosen from the intent. No state is kept here, so
 * a change from loading to success, for example, comes from the parent passing a new intent.
 */
import type { ReactNode } from 'react';

import { CheckCircleGreenIcon, ExclamationCircleIcon, XCircleIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { SecondaryCta } from '@qvo/design-system/sheets/SecondaryCta';
import { Typography } from '@qvo/design-system/theme/Typography';

export const FullScreenAlertContentIntent = {
  SUCCESS: 'success',
  WARNING: 'warning',
  ERROR: 'error',
  LOADING: 'loading',
} as const;

/**
 * The union of the values above, so a caller may pass the constant or its plain string, and a new
 * entry widens the type by itself.
 */
type Intent = (typeof FullScreenAlertContentIntent)[keyof typeof FullScreenAlertContentIntent];

interface Cta {
  label: string;
  onPress: () => void;
  testID?: string;
}

export interface FullScreenAlertContentProps {
  testID?: string;
  title?: ReactNode;
  description?: ReactNode;
  /** Rendered instead of the intent's icon. */
  icon?: ReactNode;
  intent?: Intent;
  primaryCta?: Cta & { loading?: boolean };
  secondaryCta?: Cta;
  useSecondaryLinkButton?: boolean;
  /** Default `left`. */
  align?: 'left' | 'center';
}

/**
 * The icons measure 64 by 64, while the spinner sits in a box of 32. With the test ID "pay", the
 * `error` intent gives "pay-error".
 */
const intentIcon = (intent: Intent | undefined, testID = '') => {
  const box = { width: 64, height: 64 };
  switch (intent) {
    case 'success':
      return <CheckCircleGreenIcon {...box} testID={`${testID}-checkmark`} />;
    case 'warning':
      return <ExclamationCircleIcon {...box} testID={`${testID}-warning`} />;
    case 'error':
      return <XCircleIcon {...box} testID={`${testID}-error`} />;
    case 'loading':
      return (
        <Box width={32} height={32} marginY={4}>
          <LoadingSpinner color="light" size="sm" testID={`${testID}-loading`} />
        </Box>
      );
    // Without an intent there is no icon, and the component then leaves out the icon's box and
    // margin too.
    default:
      return undefined;
  }
};

/** Page content for a success, error or in-progress state. */
export const FullScreenAlertContent = ({
  testID,
  title,
  description,
  icon,
  intent,
  primaryCta,
  secondaryCta,
  useSecondaryLinkButton = false,
  align = 'left',
}: FullScreenAlertContentProps) => {
  // `left` becomes undefined, which leaves the alignment to the default of `Typography`.
  const textAlign = align === 'center' ? align : undefined;
  // Only null and undefined fall back to the intent's icon, so `icon={false}` hides the icon even
  // when an intent is set.
  const shownIcon = icon ?? intentIcon(intent, testID);
  return (
    <Stack testID={testID} space={2} align={align}>
      {!!shownIcon && <Box margin={2}>{shownIcon}</Box>}
      <Typography type="hero.lg" color="tokens.text.default" align={textAlign}>
        {title}
      </Typography>
      {typeof description === 'string' && description ? (
        <Typography align={textAlign}>{description}</Typography>
      ) : (
        description
      )}
      {(primaryCta || secondaryCta) && (
        <Stack space={2} width="100%">
          {primaryCta && <Button {...primaryCta} />}
          {secondaryCta && <SecondaryCta {...secondaryCta} asLink={useSecondaryLinkButton} />}
        </Stack>
      )}
    </Stack>
  );
};
