import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

/** The progress of the email step-up since the app started. */
interface EmailStepUpState {
  hasCompletedPhoneOtp: boolean;
  setHasCompletedPhoneOtp: (hasCompleted: boolean) => void;
  /** Makes the tabs show the success message, which resets it. */
  showEmail2FAVerificationSuccess: boolean;
  setShowEmail2FAVerificationSuccess: (show: boolean) => void;
  isEmail2FASuccessModalVisible: boolean;
  setIsEmail2FASuccessModalVisible: (isVisible: boolean) => void;
}

export const useEmailStepUpStore = createAuthenticatedStore<EmailStepUpState>()((set) => ({
  hasCompletedPhoneOtp: false,
  setHasCompletedPhoneOtp: (hasCompletedPhoneOtp) => set({ hasCompletedPhoneOtp }),
  showEmail2FAVerificationSuccess: false,
  setShowEmail2FAVerificationSuccess: (showEmail2FAVerificationSuccess) =>
    set({ showEmail2FAVerificationSuccess }),
  isEmail2FASuccessModalVisible: false,
  setIsEmail2FASuccessModalVisible: (isEmail2FASuccessModalVisible) =>
    set({ isEmail2FASuccessModalVisible }),
}));
