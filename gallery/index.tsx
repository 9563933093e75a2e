import '../src/qvo/polyfills';
import '@expo/metro-runtime';

import { registerRootComponent } from 'expo';
import { ExpoRoot } from 'expo-router';

/** Each file beside this one is a page of its own; the address `/_sitemap` lists them. */
const stories = require.context('./stories', false, /\.tsx$/);

registerRootComponent(() => <ExpoRoot context={stories} />);
