import { createContext, useContext, type ReactNode } from 'react';

export enum AppEntry {
  QVO = 'QVO',
  /** A developer tool that is not part of this build. */
  COMPONENT_CATALOGUE = 'COMPONENT_CATALOGUE',
}

const AppEntryContext = createContext<{ appEntry?: AppEntry }>({});

export const useAppEntry = () => useContext(AppEntryContext);

const settled = { appEntry: AppEntry.QVO };

/** Every build starts the app itself, so the entry is known on the first render. */
export function AppEntryProvider({ children }: { children: ReactNode }) {
  return <AppEntryContext value={settled}>{children}</AppEntryContext>;
}
