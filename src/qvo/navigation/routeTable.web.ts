import { lazy, useEffect, useState } from 'react';

import names from '@qvo/navigation/routeNames';

type Routes = typeof import('./allRoutes').allRoutes;

/** The first screens of a signed-out user, and their layouts. */
const FIRST_SCREEN = './welcome.tsx';
const firstRoutes = require.context(
  '../routes',
  true,
  /^\.\/(_layout|\(tabs\)\/_layout|welcome)\.tsx$/,
);

let loadedRoutes: Routes | undefined;
const loadRoutes = async () => {
  loadedRoutes ??= (await import('./allRoutes')).allRoutes;
  return loadedRoutes;
};

const loadAfterPaint = () =>
  requestAnimationFrame(() => setTimeout(() => loadRoutes().catch(() => {})));

function getRoute(name: string) {
  if (name === FIRST_SCREEN) loadAfterPaint();
  if (firstRoutes.keys().includes(name)) return firstRoutes(name);
  return loadedRoutes?.(name) ?? { default: lazy(async () => (await loadRoutes())(name)) };
}

/** Every route by its path. The browser loads the first page on its own, then all the others. */
export const ctx: Routes = __DEV__
  ? // This keeps them out of the release's entry bundle.
    // eslint-disable-next-line @typescript-eslint/no-require-imports
    require('./allRoutes').allRoutes
  : Object.assign(getRoute, { keys: () => names, resolve: (name: string) => name, id: 'routes' });

/** A link to any other screen waits for the routes: a half-loaded tree reports a shorter path. */
export function useAreRoutesReady(): boolean {
  const [isReady, setIsReady] = useState(
    () => __DEV__ || ['/', '/welcome'].includes(window.location.pathname),
  );
  useEffect(() => {
    if (isReady) return;
    loadRoutes()
      .catch(() => {})
      .finally(() => setIsReady(true));
  }, [isReady]);
  return isReady;
}
