export { GroupLayout as default } from '@qvo/shell/GroupLayout';
