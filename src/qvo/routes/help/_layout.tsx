export { HelpLayout as default } from '@qvo/features/help/center/HelpLayout';
