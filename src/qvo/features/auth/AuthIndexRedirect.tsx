import { Redirect } from 'expo-router';

import { Screens } from '@qvo/navigation/types';

export const AuthIndexRedirect = () => <Redirect href={Screens.AUTH_PHONE} />;
