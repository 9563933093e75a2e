import { Fragment } from 'react';

import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { AgreementContent } from '@qvo/features/agreements/agreementContent';

interface Props {
  /** Ends with a space. */
  lead: string;
  agreements: readonly AgreementContent[];
  testID: string;
}

/** "By …, you agree to A, B and C.", with each agreement as a link. */
export const AgreementsSentence = ({ lead, agreements, testID }: Props) => (
  <Typography testID={testID}>
    {lead}
    {agreements.map(({ type, name, testID: linkID, onPress }, index) => (
      <Fragment key={type}>
        <LinkText inline onPress={onPress} testID={`${linkID}-link`}>
          {name}
        </LinkText>
        {getSeparator(agreements.length - index)}
      </Fragment>
    ))}
  </Typography>
);

function getSeparator(left: number): string {
  if (left === 1) return '.';
  return left === 2 ? ' and ' : ', ';
}
