export { MoveInLandingPageContainer as default } from '@qvo/features/moveIn/landing/MoveInLandingPageContainer';
