/*
 * Sends whoever lands on the auth index to the phone screen.
 */
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

export const AuthIndexRedirect = () => <Redirect href={Screens.AUTH_PHONE} />;
