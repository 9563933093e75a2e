// The browser build previews the phone app, so it has no host either.
export { hostWindow } from './hostWindow.native';
