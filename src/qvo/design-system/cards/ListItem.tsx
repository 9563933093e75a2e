/*
 * Lays out one list row: leading element, text, badge and trailing element, from start to end. The
 * text is either a label with an optional caption or free content, and the row becomes pressable
 * only when a handler is given. Slots without a value are not rendered, so they take no room.
 */
import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { spacing } = getTheme();
const { stacks } = spacing;

const leadingSizes = { sm: spacing.spacing_150, md: spacing.spacing_250 };

/** The types of the label and of the caption. */
const variants = {
  label: { label: 'label', caption: 'label.sm' },
  body: { label: 'body', caption: 'body.md' },
  header: { label: 'section.title', caption: 'body.md' },
} as const;

interface ListItemProps {
  /** With a label the row shows it and its caption, otherwise `content`. */
  label?: ReactNode;
  /**
   * Shown only together with a label; next to `content` it is ignored.
   */
  caption?: ReactNode;
  variant?: keyof typeof variants;
  /**
   * Limits the label only; the caption can still wrap.
   */
  numberOfLines?: number;
  /**
   * Used only when `label` is undefined; a null or empty label still hides it.
   */
  content?: ReactNode;
  leading?: ReactNode;
  leadingSize?: keyof typeof leadingSizes;
  /**
   * By default 'top' when the text has both a label and a caption, otherwise 'center'.
   */
  leadingAlign?: 'top' | 'center';
  badge?: ReactNode;
  trailing?: ReactNode;
  /**
   * Without `onPress` it changes only the label's color.
   */
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
}

/** A row of a list, with a place for something before and after its text. */
export const ListItem = ({
  label,
  caption,
  variant = 'label',
  numberOfLines,
  content,
  leading,
  leadingSize = 'md',
  leadingAlign = label !== undefined && caption ? 'top' : 'center',
  badge,
  trailing,
  disabled = false,
  onPress,
  testID,
}: ListItemProps) => {
  const types = variants[variant];
  // The leading slot is a square of this side whatever its content measures, so in rows with the
  // same `leadingSize` the texts start at the same place.
  const side = leadingSizes[leadingSize];

  // `minWidth: 0` lets the text column get narrower than its content, so a long label gives way to
  // the badge and the trailing element.
  const row = (
    <Columns alignY="center" testID={testID}>
      <Column style={{ minWidth: 0 }}>
        <Columns space={stacks.spacing_75} alignY={leadingAlign}>
          {leading ? (
            <Column
              sizing="content"
              width={side}
              height={side}
              alignX="center"
              alignY="center"
              testID={testID && `${testID}-leading`}
            >
              {leading}
            </Column>
          ) : null}
          <Column>
            {label !== undefined ? (
              <>
                <Typography
                  type={types.label}
                  color={disabled ? 'tokens.text.disabled' : 'tokens.text.default'}
                  numberOfLines={numberOfLines}
                  testID={testID && `${testID}-label`}
                >
                  {label}
                </Typography>
                {caption ? (
                  <Typography
                    type={types.caption}
                    color="tokens.text.subdued"
                    testID={testID && `${testID}-caption`}
                  >
                    {caption}
                  </Typography>
                ) : null}
              </>
            ) : (
              content
            )}
          </Column>
        </Columns>
      </Column>
      {badge ? (
        <Column sizing="content" marginLeft={stacks.spacing_50}>
          {badge}
        </Column>
      ) : null}
      {trailing ? (
        <Column
          sizing="content"
          marginLeft={stacks.spacing_50}
          testID={testID && `${testID}-trailing`}
        >
          {trailing}
        </Column>
      ) : null}
    </Columns>
  );

  // A row without a handler is returned bare, so it has no button role. The row keeps `testID` in
  // both cases, and the pressable around it adds '-pressable'.
  if (!onPress) return row;
  return (
    <AnimatedPressable
      accessibilityRole="button"
      onPress={onPress}
      disabled={disabled}
      testID={testID && `${testID}-pressable`}
    >
      {row}
    </AnimatedPressable>
  );
};
