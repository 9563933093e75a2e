/*
 * Renders documents as clickable rows between dividers.
 */
import { Fragment } from 'react';

import { Box } from '@qvo/design-system/layout/Box';
import { Divider } from '@qvo/design-system/page/Divider';

import { ClickableRow } from './ClickableRow';

interface Props {
  documents: readonly { name: string; onPress: () => void }[];
  testID: string;
}

export function DocumentList({ documents, testID }: Props) {
  // One divider leads and one follows each row, so three documents give four lines and an empty
  // list a single one. The rows share one test id.
  return (
    <Box testID={testID}>
      <Divider />
      {documents.map(({ name, onPress }, index) => (
        <Fragment key={index}>
          <ClickableRow label={name} testID={`${testID}-item`} onPress={onPress} />
          <Divider />
        </Fragment>
      ))}
    </Box>
  );
}
