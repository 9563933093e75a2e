export { EmbedServiceIssueScreen as default } from '@qvo/features/embed/blocking/blockingScreens';
