import { ExpoRoot } from 'expo-router';

import { ctx } from '@qvo/navigation/routeTable';

export function App() {
  return <ExpoRoot context={ctx} />;
}
