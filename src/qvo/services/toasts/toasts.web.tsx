/*
 * Keeps the visible toasts in a zustand store that `Host` renders, so nothing appears unless
 * `Host` is mounted. A toast leaves on a press, on `dismiss` or after 4000 ms.
 */
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { create } from 'zustand';

import type { ToastId, Toasts } from './contract';

const SHOWN_FOR = 4000;

const useShown = create<{ id: ToastId; drawing: ReactElement }[]>(() => []);

let lastId = 0;

/**
 * An unknown id changes nothing on screen, so the timer may run on after an early press. The
 * `true` replaces the state: merging would turn the array into a plain object.
 */
const dismiss = (id: ToastId) =>
  useShown.setState(
    useShown.getState().filter((shown) => shown.id !== id),
    true,
  );

function Host() {
  return (
    <View style={styles.host}>
      {useShown().map(({ id, drawing }) => (
        <Pressable key={id} onPress={() => dismiss(id)}>
          {drawing}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, alignSelf: 'center', pointerEvents: 'box-none' },
});

export const toasts: Toasts = {
  show: (drawing) => {
    const id = ++lastId;
    useShown.setState([...useShown.getState(), { id, drawing }], true);
    setTimeout(() => dismiss(id), SHOWN_FOR);
    return id;
  },
  dismiss,
  Host,
};
