import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Shrinks a web view while the keyboard is open. Android does not resize an edge-to-edge window. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);
