export { EmbedCongratsPageContainer as default } from '@qvo/features/embed/completion/EmbedCongratsPageContainer';
