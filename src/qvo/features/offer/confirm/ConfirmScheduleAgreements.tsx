/*
 * Writes the sentence that names the agreements a user accepts, with a link for each name. Both
 * exported variants render the same inner component and differ in text size, link colour and the
 * spacing around it.
 */
import { Fragment } from 'react';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';

const { stacks } = getTheme().spacing;

interface ConfirmScheduleAgreementsProps {
  agreementsDisclaimerText: string;
  resolvedAgreements?: readonly Pick<AgreementContent, 'name' | 'testID' | 'onPress'>[];
}

/**
 * Gives the text that follows the name at index. With three names, index 0 has 2 left and gets a
 * comma, index 1 has 1 left and gets "and", and index 2 has 0 left and gets the full stop: "A, B
 * and C." A single name gets just the full stop.
 */
const getSeparator = (index: number, count: number) => {
  const left = count - 1 - index;
  if (left === 0) return '.';
  return left === 1 ? ' and ' : ', ';
};

interface SentenceProps extends ConfirmScheduleAgreementsProps {
  type: TypographyProps['type'];
  linkColor?: TypographyProps['color'];
}

/**
 * Without agreements the disclaimer text is left out as well, since it would break off where the
 * links should follow.
 */
function Sentence({
  agreementsDisclaimerText,
  resolvedAgreements = [],
  type,
  linkColor,
}: SentenceProps) {
  // They may not have been read yet.
  if (resolvedAgreements.length === 0) return null;
  return (
    <Typography type={type} testID="confirm-schedule-accept-disclaimer">
      {agreementsDisclaimerText}
      {resolvedAgreements.map(({ name, testID, onPress }, index) => (
        <Fragment key={index}>
          <LinkText
            inline
            type={type}
            color={linkColor}
            testID={`${testID}-link`}
            onPress={onPress}
          >
            {name}
          </LinkText>
          {getSeparator(index, resolvedAgreements.length)}
        </Fragment>
      ))}
    </Typography>
  );
}

export const ConfirmScheduleAgreements = (props: ConfirmScheduleAgreementsProps) => (
  <Sentence {...props} type="body" />
);

/**
 * isAutopayOptedOut is taken out of the props because it affects just the top padding and is not
 * one that Sentence accepts.
 */
export const ConfirmScheduleAgreementsAutopayOptOutVariant = ({
  isAutopayOptedOut,
  ...props
}: ConfirmScheduleAgreementsProps & { isAutopayOptedOut: boolean }) => (
  <Box
    paddingY={stacks.spacing_100}
    paddingTop={isAutopayOptedOut ? stacks.spacing_725 : stacks.spacing_400}
  >
    <Sentence {...props} type="body.sm" linkColor="tokens.text.link.inline" />
  </Box>
);
