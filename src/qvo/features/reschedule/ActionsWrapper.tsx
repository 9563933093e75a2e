/*
 * Lays out a block of content with a secondary button and a main button side by side beneath it.
 * It holds no state: presses go straight to the callbacks, and the caller decides when saving is
 * loading or disabled.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';

const { stacks } = getTheme().spacing;

interface ActionsWrapperProps {
  /**
   * Replaces the translated cancel label. The fallback applies to null and undefined, so an empty
   * string is kept as the label.
   */
  leftButtonLabel?: string;
  rightButtonLabel?: string;
  onCancel: () => void;
  onSave: () => void;
  /**
   * Reaches the save button alone, like disabled. Cancel stays pressable during a save, so a
   * caller that must block it has to do so inside onCancel.
   */
  loading?: boolean;
  disabled?: boolean;
  children?: ReactNode;
}

/** Puts Cancel and Save under its children. */
export function ActionsWrapper({
  leftButtonLabel,
  rightButtonLabel,
  onCancel,
  onSave,
  loading,
  disabled,
  children,
}: ActionsWrapperProps) {
  const { t } = useTranslation();
  return (
    <Stack space={stacks.spacing_100}>
      {children}
      <Columns space={stacks.spacing_50}>
        <Column>
          <Button
            color="secondary"
            label={leftButtonLabel ?? t('cancelButtonLabel')}
            onPress={onCancel}
            testID="action-wrapper-cancel-button"
          />
        </Column>
        <Column>
          <Button
            label={rightButtonLabel ?? t('saveButtonLabel')}
            onPress={onSave}
            loading={loading}
            disabled={disabled}
            testID="action-wrapper-save-button"
          />
        </Column>
      </Columns>
    </Stack>
  );
}
