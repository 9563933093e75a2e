export interface IdentityUser {
  uid: string;
  phoneNumber: string | null;
  isAnonymous: boolean;
  /** Texts that parse as date-times. */
  metadata: { creationTime?: string; lastSignInTime?: string };
}

export interface SignInResult {
  user: IdentityUser;
}

export interface PhoneConfirmation {
  /** Signs in with the code that was sent. */
  confirm(code: string): Promise<SignInResult | null>;
}

/** A failed operation rejects with an error that has a `code` such as "auth/code-expired". */
export interface IdentityService {
  /** Sends a code by text message to a number of the form "+12125550100". */
  signInWithPhoneNumber(phone: string): Promise<PhoneConfirmation>;
  signInWithCustomToken(token: string): Promise<SignInResult>;
  signInAnonymously(): Promise<void>;
  signOut(): Promise<void>;
  isNewUser(result: SignInResult): boolean;
  /** Reports the current identity soon after subscribing, and again after every change. */
  onAuthStateChanged(listener: (user: IdentityUser | null) => void): () => void;
  getCurrentUser(): IdentityUser | null;
  getIdToken(forceRefresh: boolean): Promise<string | undefined>;
}
