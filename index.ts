/*
 * Starts the app; imports run in order, so polyfills come first.
 */
import './src/qvo/polyfills';
import '@expo/metro-runtime';

import { registerApp } from './src/qvo/registerApp';

registerApp();
