import type { ReactNode } from 'react';

import { datadog } from '@qvo/services/datadog/datadog';

import { useMustMaskReplay } from './sessionReplay';

interface Props {
  testID?: string;
  children?: ReactNode;
}

/** Stands around personal and payment details, so that no session replay shows them. */
export function SessionReplayMaskAll({ testID, children }: Props) {
  const mustMask = useMustMaskReplay();
  return mustMask ? <datadog.MaskAll testID={testID}>{children}</datadog.MaskAll> : children;
}
