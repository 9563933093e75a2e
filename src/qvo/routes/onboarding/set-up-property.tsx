export { SetUpPropertyContainer as default } from '@qvo/features/landlord/containers';
