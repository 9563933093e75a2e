/*
 * A thin rule that stretches across a column even when the parent centers its items.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from './palette';

export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, alignSelf: 'stretch', backgroundColor: palette.border.default },
});
