export { EmbedHowDidYouHearAboutUsScreen as default } from '@qvo/features/embed/completion/EmbedHowDidYouHearAboutUsScreen';
