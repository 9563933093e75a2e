import './src/qvo/polyfills';
import '@expo/metro-runtime';

import { registerRootComponent } from 'expo';

import { App } from './src/qvo/App';

registerRootComponent(App);
