export const QuickStartPageContainer = () => null;
