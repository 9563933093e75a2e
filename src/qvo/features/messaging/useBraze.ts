const braze = { onUserChanged: () => {} };

export const useBraze = () => braze;
