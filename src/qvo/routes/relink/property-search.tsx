export { RelinkPropertySearchScreen as default } from '@qvo/features/relink/RelinkPropertySearchScreen';
