/*
 * Shows a terms checkbox above a confirm button and a cancel link. Whether the box is checked is
 * kept here and starts as unchecked on each mount; the parent hears of changes through `onToggle`.
 * Confirm is disabled until the box is checked.
 */
import { useState } from 'react';

import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { StatelessCheckbox } from '@qvo/design-system/forms/StatelessCheckbox';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface Props {
  /** Looks up `termsText`, `confirmButton` and `cancelButton`. */
  t: (key: string) => string;
  /**
   * Puts the confirm button in its loading state and disables cancel, but leaves the checkbox as
   * it is.
   */
  isLoading: boolean;
  /**
   * Gets the new state, not the old one: the first press reports `true`.
   */
  onToggle: (isAccepted: boolean) => void;
  onConfirm: () => void;
  onCancel: () => void;
  testID: string;
}

/** Confirms a step that cannot be undone, once the user has checked the box. */
export function ConsentFooter({ t, isLoading, onToggle, onConfirm, onCancel, testID }: Props) {
  const [termsAccepted, setTermsAccepted] = useState(false);
  // Both calls use the value of the current render, so the parent is told exactly what is stored.
  const toggle = () => {
    onToggle(!termsAccepted);
    setTermsAccepted(!termsAccepted);
  };

  return (
    <Stack space={stacks.spacing_100}>
      <StatelessCheckbox
        selected={termsAccepted}
        onPress={toggle}
        testID={`${testID}-terms-checkbox`}
      >
        <Typography type="body.md">{t('termsText')}</Typography>
      </StatelessCheckbox>
      <Button
        label={t('confirmButton')}
        disabled={!termsAccepted}
        loading={isLoading}
        onPress={onConfirm}
        testID={`${testID}-confirm-button`}
      />
      <LinkButton
        label={t('cancelButton')}
        disabled={isLoading}
        onPress={onCancel}
        testID={`${testID}-cancel-button`}
      />
    </Stack>
  );
}
