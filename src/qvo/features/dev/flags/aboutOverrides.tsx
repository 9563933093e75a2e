/*
 * Builds two info sheets that explain local overrides, one for experiments and one for feature
 * flags. Both fill InfoSheet with a numbered list, sharing three entries that take their subject
 * as a prop and adding entries of their own about gestures. The sheets keep no state: whoever
 * renders them controls them through the ref, which is handed down to BottomSheet.
 */
import type { ReactNode, Ref } from 'react';

import { NumberedList } from '@qvo/design-system/cards/NumberedList';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface SheetProps {
  /**
   * An ordinary prop here, with no forwardRef around the components, so each level has to pass it
   * on explicitly.
   */
  ref: Ref<ModalHandle>;
}

interface InfoSheetProps extends SheetProps {
  /**
   * Used for test IDs and not shown: "feature-flags" gives "feature-flags-info-modal" and
   * "feature-flags-info-list".
   */
  name: string;
  title: string;
  children: ReactNode;
}

const InfoSheet = ({ ref, name, title, children }: InfoSheetProps) => (
  <BottomSheet ref={ref} variant="custom" testID={`${name}-info-modal`}>
    <Stack padding={stacks.spacing_150}>
      <Typography type="page.title">{title}</Typography>
      <NumberedList testID={`${name}-info-list`}>{children}</NumberedList>
    </Stack>
  </BottomSheet>
);

/**
 * Takes the subject in the plural, as it starts the sentence. The explicit spaces are needed
 * because JSX drops white space that contains a line break, which would join "red" to its
 * neighbours.
 */
const RedMeansOverridden = ({ subject }: { subject: string }) => (
  <Typography>
    {subject} in{' '}
    <Typography weight="bold" color="tokens.text.critical">
      red
    </Typography>{' '}
    are locally overridden
  </Typography>
);

/**
 * Takes the subject in the singular, unlike the entry about red names.
 */
const OnlyLocal = ({ subject }: { subject: string }) => (
  <Typography>
    These overrides only apply locally and does <Typography weight="bold">not</Typography> reflect
    the state of the {subject} on our backend services
  </Typography>
);

const ResetOnUserChange = ({ subject }: { subject: string }) => (
  <Typography>{`${subject} overrides are reset when the user's authentication state changes`}</Typography>
);

export const DevAboutExperimentOverridesModal = ({ ref }: SheetProps) => (
  <InfoSheet ref={ref} name="experiments" title="About overriding Experiments">
    <RedMeansOverridden subject="Experiments" />
    <Typography>Long pressing an Experiment will disable its local override state</Typography>
    <OnlyLocal subject="Experiment" />
    <ResetOnUserChange subject="Experiment" />
  </InfoSheet>
);

/**
 * The toggling and long pressing described here are implemented in FeatureFlagsScreen, so a change
 * to those gestures has to be repeated in this text.
 */
export const DevAboutFeatureFlagOverridesModal = ({ ref }: SheetProps) => (
  <InfoSheet ref={ref} name="feature-flags" title="About overriding Flags">
    <RedMeansOverridden subject="Feature Flags" />
    <Typography>Toggling the value automatically overrides it locally</Typography>
    <Typography>Long pressing a Feature Flag clears its local override</Typography>
    <OnlyLocal subject="Flag" />
    <ResetOnUserChange subject="Feature Flag" />
  </InfoSheet>
);
