export { OrvaLink } from '@qvo/utils/links/orvaLink';

export { getAIChatbotProvider, isOrvaLink } from './helpSite';
export { useHelpLinks } from './useHelpLinks';
