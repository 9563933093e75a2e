/*
 * Lays out a page and limits the width of its content. `PageContainer` puts its `maxWidth` into a
 * context, and `Content` and `Footer` read it there, so the width is set once per page. It can
 * also log one analytics event on mount.
 */
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { DimensionValue } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Box, type BoxProps } from '@qvo/design-system/layout/Box';
import { Stack, type StackProps } from '@qvo/design-system/layout/Stack';
import { breakpoints } from '@qvo/design-system/theme/theme';

const DEFAULT_MAX_WIDTH = 550;

/**
 * The default applies to a `Content` or `Footer` rendered outside a `PageContainer`.
 */
const MaxWidthContext = createContext(DEFAULT_MAX_WIDTH);

/** One width per breakpoint: full width on phones, `maxWidth` from `md` up. */
export const getPageContentWidth = (maxWidth = DEFAULT_MAX_WIDTH): DimensionValue[] =>
  Object.values(breakpoints).map((from) => (from < breakpoints.md ? '100%' : maxWidth));

interface Props extends BoxProps {
  maxWidth?: number;
  /** Logged once, when the page mounts. */
  fireOnMount?: AnalyticsEvent;
}

export function PageContainer({ maxWidth = DEFAULT_MAX_WIDTH, fireOnMount, ...props }: Props) {
  const { logEvent } = useAnalytics();
  // An effect event reads the current props without being a dependency, so the empty list below is
  // enough and a new `fireOnMount` object does not log again.
  const logMount = useEffectEvent(() => {
    if (fireOnMount) void logEvent(fireOnMount);
  });
  useEffect(() => logMount(), []);

  return (
    <MaxWidthContext.Provider value={maxWidth}>
      <Box sizing="fluid" alignX="center" alignY="between" padding={4} {...props} />
    </MaxWidthContext.Provider>
  );
}

/**
 * The spread comes last, so a caller can still override the width.
 */
const Content = (props: StackProps) => (
  <Stack width={getPageContentWidth(useContext(MaxWidthContext))} {...props} />
);

/**
 * Builds on `Content`, so the footer lines up with the content above it.
 */
const Footer = (props: StackProps) => <Content marginTop={6} {...props} />;

PageContainer.Content = Content;
PageContainer.Footer = Footer;
