export { ApiProvider, useApi } from './ApiProvider';
export * from './codegen';
