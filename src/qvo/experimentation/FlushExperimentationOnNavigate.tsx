import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';

import { useExperimentation } from './ExperimentationContext';

/** Sends the queued flag events of a screen when the user leaves it. */
export function FlushExperimentationOnNavigate() {
  const { flush } = useExperimentation();
  const path = usePathname();
  const flushedPath = useRef<string>(undefined);

  useEffect(() => {
    if (path === flushedPath.current) return;
    flushedPath.current = path;
    void flush();
  }, [path, flush]);

  return null;
}
