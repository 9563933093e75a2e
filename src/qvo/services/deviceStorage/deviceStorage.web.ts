// In a browser the library works the same, backed by local storage.
export * from './deviceStorage.native';
