export * from './exports';
export { default } from './exports';
