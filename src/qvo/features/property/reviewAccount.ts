import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

/** Ends a customer's move. Kept below the account page, its screens would take the phone's Back. */
export const reviewAccount = () => router.dismissTo(Screens.ACCOUNT);
