export interface ChallengePageProps {
  url: string;
  testID?: string;
  /** The page that is shown, and whether there is an earlier one. */
  onNavigate: (state: { url: string; canGoBack: boolean }) => void;
  /** A page is about to be loaded. */
  onLoadRequest: (url: string) => void;
  /** The page says that the challenge is over. */
  onMessage: () => void;
  onLoadEnd: () => void;
  onError: (error: { title: string; description: string }) => void;
  onTerminate: () => void;
}

/** What the bank's page posts when the challenge is over. */
export const CHALLENGE_COMPLETE = '3ds-authentication-challenge-complete';
