import { Component, useEffect, type ReactNode } from 'react';

import { getLogger } from '@qvo/utils/logger';

import TechIssuePage from './TechIssuePage';

const logger = getLogger('ErrorBoundary');

/** Replaces a screen that threw while rendering. */
export function ErrorBoundary({ error }: { error: unknown }) {
  useEffect(() => {
    logger.error(error instanceof Error ? error.message : String(error), undefined, error);
  }, [error]);

  return <TechIssuePage namespace="errorBoundaryMobile" />;
}

interface RenderErrorCatcherState {
  failure?: { error: unknown };
}

/** Keeps an error in its children from taking the whole app down. */
export class RenderErrorCatcher extends Component<
  { children: ReactNode },
  RenderErrorCatcherState
> {
  state: RenderErrorCatcherState = {};

  static getDerivedStateFromError(error: unknown): RenderErrorCatcherState {
    return { failure: { error } };
  }

  render() {
    const { failure } = this.state;
    return failure ? <ErrorBoundary error={failure.error} /> : this.props.children;
  }
}
