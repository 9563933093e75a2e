const iterable = { onUserChanged: () => {} };

export const useIterable = () => iterable;
