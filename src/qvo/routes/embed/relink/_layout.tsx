export { EmbedRelinkLayout as default } from '@qvo/features/embed/relink/EmbedRelinkLayout';
