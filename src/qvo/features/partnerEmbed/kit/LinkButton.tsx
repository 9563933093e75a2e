/*
 * Renders a pressable row of link-colored text with an optional icon on one side. The `disabled`
 * flag drives the press handling, the text color and the icon's default color together, so the
 * three stay in step.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import type { DrawingProps, Drawing } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';

import { palette } from './palette';
import { TextOrContent } from './TextOrContent';

interface Props extends Omit<PressableProps, 'children' | 'disabled' | 'onPress'> {
  children: ReactNode;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * `svgProps` is spread after the color, so a color given there wins, in the disabled state too.
   */
  icon?: { position: 'left' | 'right'; Component: Drawing; svgProps?: DrawingProps };
}

/** The partner's text button. */
export function LinkButton({ children, disabled = false, onPress, icon, ...props }: Props) {
  const iconElement = icon && (
    <icon.Component
      color={disabled ? palette.icon.disabled : palette.icon.primary}
      {...icon.svgProps}
    />
  );
  // Callers may replace the accessibility role, but not `disabled` or `onPress`, which follow the
  // spread. The wrapper around `onPress` drops the press event, so handlers are called with no
  // arguments.
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      disabled={disabled}
      onPress={() => onPress?.()}
    >
      <Stack horizontal space={1} align="center">
        {icon?.position === 'left' && iconElement}
        <TextOrContent
          type="body.sm"
          color={disabled ? 'text.disabled' : 'text.link'}
          selectable={false}
        >
          {children}
        </TextOrContent>
        {icon?.position === 'right' && iconElement}
      </Stack>
    </Pressable>
  );
}
