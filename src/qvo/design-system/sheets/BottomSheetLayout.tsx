/*
 * Lays out the contents of a bottom sheet as one vertical stack: header content, title, body,
 * children and then the buttons. It holds no state and closes nothing: presses go straight to the
 * handlers passed in, so opening and closing are up to the caller. Apart from the title, each slot
 * in the stack is left out together with its padding when its content is falsy, which avoids empty
 * gaps. The test IDs of the parts are derived from the one given for the whole layout.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button } from '@qvo/design-system/buttons/Button';
import type { ButtonProps } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

export interface BottomSheetLayoutProps {
  title?: ReactNode;
  /** Default `page.title`. */
  titleType?: TypographyProps['type'];
  /** Default `center`. */
  titleAlign?: TypographyProps['align'];
  /**
   * A string is wrapped in `body.md` text; any other node is placed as it is, and `bodyAlign` does
   * not reach it.
   */
  body?: ReactNode;
  /** Alignment of a string body, by default `center`. */
  bodyAlign?: TypographyProps['align'];
  /** Above the title. */
  headerContent?: ReactNode;
  /** Below the body. */
  children?: ReactNode;
  footerContent?: ReactNode;
  /** A button shows only with both its text and its handler, the secondary one below the primary. */
  primaryButtonText?: string;
  onPrimaryPress?: () => void;
  primaryButtonColor?: ButtonProps['color'];
  primaryButtonDisabled?: boolean;
  primaryButtonLoading?: boolean;
  /**
   * Needs the primary button as well: it is rendered inside that button's block, so without a
   * primary text and handler neither one appears.
   */
  secondaryButtonText?: string;
  onSecondaryPress?: () => void;
  /**
   * The link takes the `primary` color, the button the `secondary` one.
   */
  secondaryButtonAsLink?: boolean;
  testID?: string;
}

export const BottomSheetLayout = ({
  title,
  titleType = 'page.title',
  titleAlign = 'center',
  body,
  bodyAlign = 'center',
  headerContent,
  children,
  footerContent,
  primaryButtonText,
  onPrimaryPress,
  primaryButtonColor,
  primaryButtonDisabled,
  primaryButtonLoading,
  secondaryButtonText,
  onSecondaryPress,
  secondaryButtonAsLink = false,
  testID,
}: BottomSheetLayoutProps) => {
  // With the `testID` "fees" the title gets "fees-title"; without a `testID` the result is
  // undefined, so no part ends up with an ID like "undefined-title".
  const idOf = (part: string) => testID && `${testID}-${part}`;
  // Shared by both looks of the secondary button, so label, handler and test ID are the same
  // whichever one is shown.
  const secondaryProps = {
    label: secondaryButtonText,
    onPress: onSecondaryPress,
    testID: idOf('secondary-button'),
  };
  return (
    <View>
      {footerContent}
      <Stack space={4} paddingTop={4}>
        {!!headerContent && (
          <Box alignX="center" paddingX={6}>
            {headerContent}
          </Box>
        )}
        <Box paddingX={6}>
          <Typography type={titleType} align={titleAlign} testID={idOf('title')}>
            {title}
          </Typography>
        </Box>
        {!!body && (
          <Box paddingX={6}>
            {typeof body === 'string' ? (
              <Typography type="body.md" align={bodyAlign} testID={idOf('body')}>
                {body}
              </Typography>
            ) : (
              <Box testID={idOf('body')}>{body}</Box>
            )}
          </Box>
        )}
        {!!children && (
          <Box paddingX={6} testID={idOf('content')}>
            {children}
          </Box>
        )}
        {!!primaryButtonText && onPrimaryPress && (
          <Stack space={3} paddingX={4} paddingTop={4} paddingBottom={6}>
            <Button
              label={primaryButtonText}
              onPress={onPrimaryPress}
              color={primaryButtonColor}
              disabled={primaryButtonDisabled}
              loading={primaryButtonLoading}
              testID={idOf('primary-button')}
            />
            {!!secondaryButtonText &&
              onSecondaryPress &&
              (secondaryButtonAsLink ? (
                <LinkButton {...secondaryProps} color="primary" />
              ) : (
                <Button {...secondaryProps} color="secondary" />
              ))}
          </Stack>
        )}
      </Stack>
    </View>
  );
};
