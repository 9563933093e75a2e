export { EmbedAutoPayOnScreen as default } from '@qvo/features/embed/completion/EmbedAutoPayOnScreen';
