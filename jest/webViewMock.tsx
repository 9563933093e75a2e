import { useImperativeHandle, type Ref } from 'react';
import { View, type ViewProps } from 'react-native';

/** Loads nothing. A test finds it by its test id, reads its props and fires its events. */
export function WebView({ ref, ...props }: ViewProps & { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ injectJavaScript: () => {} }));
  return <View {...props} />;
}
