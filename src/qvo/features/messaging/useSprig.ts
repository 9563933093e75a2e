const sprig = { onUserChanged: () => {} };

export const useSprig = () => sprig;
