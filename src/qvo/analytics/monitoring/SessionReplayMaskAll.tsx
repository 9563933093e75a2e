import type { ReactNode } from 'react';

import { datadog } from '@qvo/services/datadog/datadog';

import { useMustMaskReplay } from './sessionReplay';

interface Props {
  testID?: string;
  children?: ReactNode;
}

/** Wraps personal and payment details, so no session replay shows them. */
export function SessionReplayMaskAll({ testID, children }: Props) {
  const mustMask = useMustMaskReplay();
  return mustMask ? <datadog.MaskAll testID={testID}>{children}</datadog.MaskAll> : children;
}
