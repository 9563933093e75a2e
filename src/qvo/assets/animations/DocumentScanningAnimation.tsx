/*
 * Shows a bundled GIF, fitted whole into a box of 134 by 115 and left uninverted when the system
 * inverts colors.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export default function DocumentScanningAnimation() {
  return (
    <Image
      source={require('./document-scanning.gif')}
      contentFit="contain"
      style={styles.picture}
      testID="document-scanning-animation"
      accessibilityIgnoresInvertColors
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 134, height: 115 } });
