import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BehindProps } from './Behind.native';

/** Keeps a screen reader and the Tab key out of what a sheet covers, and gives the focus back. */
export const Behind = ({ isCovered, ...props }: BehindProps) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (!isCovered) return undefined;
    const focused = document.activeElement;
    element.inert = true;
    return () => {
      element.inert = false;
      if (focused instanceof HTMLElement && element.contains(focused)) focused.focus();
    };
  }, [isCovered]);
  return <View {...props} ref={view} pointerEvents="box-none" style={StyleSheet.absoluteFill} />;
};
