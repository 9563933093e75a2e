export { redirectSystemPath } from '@qvo/shell/redirectSystemPath';
