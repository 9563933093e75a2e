/** Resolves to true once the store's review flow has run, false where there is none. May reject. */
export type RequestReview = () => Promise<boolean>;
