import { usePathname } from 'expo-router';
import { Text, View } from 'react-native';

/** Stands at every address whose own screen is not built yet. */
export function ScreenToCome() {
  return (
    <View>
      <Text>This screen is still to come: {usePathname()}</Text>
    </View>
  );
}
