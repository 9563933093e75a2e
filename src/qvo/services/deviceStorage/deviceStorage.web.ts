// The library keeps the same promises in a browser, over the page's local storage.
export * from './deviceStorage.native';
