export { OADDAPortalPage as default } from '@qvo/features/rentPortal/portal/OADDAPortalPage';
