const idle = { isPending: false, isSettled: false, isError: false };

/** Tells the account which partner's page the app runs in. A phone app runs in none. */
export const useEmbedAssociateToken = (_enabled = true) => idle;
