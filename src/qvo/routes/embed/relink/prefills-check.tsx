export { EmbedRelinkPrefillsCheckScreen as default } from '@qvo/features/embed/relink/relinkScreens';
