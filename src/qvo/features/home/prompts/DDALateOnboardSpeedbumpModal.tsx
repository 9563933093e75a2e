/*
 * Wraps the late-onboarding speed bump for home, reports its opening and its confirm press to
 * analytics, and renders nothing once it has been dismissed.
 */
import { Analytics } from '@varno/analytics';
import { useState } from 'react';

import { ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { LateOnboardSpeedbump } from '@qvo/features/bills/LateOnboardSpeedbump';

/** Swiping it away confirms nothing, but it does not come back before home mounts again. */
export function DDALateOnboardSpeedbumpModal() {
  const { logEvent } = useAnalytics();
  const [isDismissed, setIsDismissed] = useState(false);
  // Confirming only logs; the prompt stays until the speed bump calls onDismiss, which sets this
  // flag.
  if (isDismissed) return null;

  return (
    <LateOnboardSpeedbump
      onOpen={() => logEvent(Analytics.Events.HOME_OON_GET_READY_MODAL_VIEWED)}
      onConfirm={() =>
        logEvent(Analytics.Events.OON_GET_READY_MODAL_CLICKED, { object_type: ObjectType.GOT_IT })
      }
      onDismiss={() => setIsDismissed(true)}
    />
  );
}
