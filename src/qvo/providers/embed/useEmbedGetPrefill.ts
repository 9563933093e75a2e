const idle = { data: undefined, isFetched: false, isLoading: false, isError: false };

/** What the partner's page knows about the renter. A phone app runs in no such page. */
export const useEmbedGetPrefill = (_enabled = true) => idle;
