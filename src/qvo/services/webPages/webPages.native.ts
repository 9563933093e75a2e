import { TurboModuleRegistry, type TurboModule } from 'react-native';

import type { ClearCookies } from './contract';

interface Networking extends TurboModule {
  clearCookies(onDone: (hadCookies: boolean) => void): void;
}

// Android keeps the cookies of requests and web views in one place.
export const clearCookies: ClearCookies = () =>
  TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {});
