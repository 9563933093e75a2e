/** What greets somebody who comes for the costs of moving in. */
export const usePropertyBannerText = (): string | undefined => undefined;
