export { EmbedRemoveDDAPage as default } from '@qvo/features/embed/relink/relinkScreens';
