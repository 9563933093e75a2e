import { createContext, useCallback, useEffect, useState } from 'react';
import type { Text } from 'react-native';

import { moveFocus } from '@qvo/design-system/sheets/moveFocus';

type TakeTitle = (title: Text | null) => void | (() => void);

/** Takes the titles that are rendered in a sheet. */
export const SheetTitleContext = createContext<TakeTitle | undefined>(undefined);

/** The sheet in front takes the focus with its first title, even if that appears later. */
export function useSheetTitle(isInFront: boolean): TakeTitle {
  const [title, setTitle] = useState<Text>();
  useEffect(() => {
    if (isInFront && title) moveFocus(title);
  }, [isInFront, title]);

  return useCallback((text) => {
    if (!text) return undefined;
    setTitle((current) => current ?? text);
    return () => setTitle((current) => (current === text ? undefined : current));
  }, []);
}
