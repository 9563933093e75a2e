/*
 * Turns an action into a `run` that refuses overlapping calls and reports a failure as a logged
 * `false` instead of a rejection.
 */
import { useRef, useState } from 'react';

import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('userFeedback');

export type CtaAction = () => void | Promise<void>;

/** Runs the primary button's action, one call at a time, and returns whether it succeeded. */
export const useCtaAction = (action: CtaAction | undefined) => {
  const [isRunning, setIsRunning] = useState(false);
  // A ref changes at once, whereas `isRunning` keeps its old value until the next render and would
  // let a quick second call through.
  const isLocked = useRef(false);

  const run = async () => {
    if (!action) return true;
    if (isLocked.current) return false;
    isLocked.current = true;
    setIsRunning(true);
    try {
      await action();
      return true;
    } catch (error) {
      logger.error('the action of the main button failed', undefined, error);
      return false;
    } finally {
      isLocked.current = false;
      setIsRunning(false);
    }
  };

  return { isRunning, run };
};
