/** The partner's pages log no app-open event of their own. */
export function usePartnerEmbedAppOpenEvent(): void {}
