/*
 * Mounts the router once the route table is ready and renders nothing until then.
 */
import { ExpoRoot } from 'expo-router';

import { ctx, useAreRoutesReady } from '@qvo/navigation/routeTable';

export function App() {
  return useAreRoutesReady() ? <ExpoRoot context={ctx} /> : null;
}
