export { RelinkPropertySearchScreen as default } from '@qvo/features/relink/containers';
