import { useEffect, useEffectEvent } from 'react';
import { useFormState } from 'react-hook-form';
import { z } from 'zod';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { router } from '@qvo/navigation/router';
import { NavigationFlow, Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { signInWithCustomToken } from '@qvo/providers/authentication/firebase';
import { showAlert } from '@qvo/services/alert/alert';
import { getLogger } from '@qvo/utils/logger';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { describeFailure } from './describeFailure';
import { getLocalToken, isServiceUnreachable, readClaims } from './localToken';

const UNREACHABLE = 'The local token service cannot be reached. It must be running on port 8080.';
const NO_IMPERSONATOR =
  "The token lacks the impersonator claim. Take it from the support tool's impersonation token service, not from the other internal tools.";

const schema = z.object({ customerPublicId: z.string().min(1, 'Please enter a customer ID') });

const logger = getLogger('Impersonate');

/** Resolves to what went wrong, or to nothing once the customer is signed in. */
async function signInAs(customerPublicId: string): Promise<string | undefined> {
  try {
    const { token, message = '' } = await getLocalToken(customerPublicId);
    if (!token) return message;
    const claims = readClaims(token);
    if (!('impersonator' in claims)) return NO_IMPERSONATOR;
    logger.info(`Impersonator claim: ${claims.impersonator}`);
    await signInWithCustomToken(token);
    return undefined;
  } catch (error) {
    return isServiceUnreachable(error) ? UNREACHABLE : describeFailure(error);
  }
}

/** Signs in as a customer, also from `/dev/impersonate?id=…`. */
export const ImpersonateScreen = () => (
  <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.AUTH}>
    <Form schema={schema} defaultValues={{ customerPublicId: '' }}>
      <ImpersonateForm />
    </Form>
  </ForceRedirectContainer>
);

function ImpersonateForm() {
  const { control, handleSubmit, setError } = useFormContextWithSchema(schema);
  const { errors } = useFormState({ control });
  const { id } = useTextParams();
  // Once the form is back it stays, even when a new attempt clears the error.
  const showsForm = useIsReadyOnce(!id || Boolean(errors.customerPublicId));

  const impersonate = async ({ customerPublicId }: z.output<typeof schema>) => {
    const problem = await signInAs(customerPublicId);
    if (problem === undefined) return router.navigate(Screens.HOME);
    setError('customerPublicId', { message: 'Something went wrong' });
    showAlert('Error', problem);
  };

  const impersonateFromLink = useEffectEvent(impersonate);
  useEffect(() => {
    if (id) void impersonateFromLink({ customerPublicId: id });
  }, [id]);

  if (!showsForm) return <FullScreenLoadingSpinner />;
  return (
    <Page>
      <Page.Content gap={getTheme().spacing.stacks.spacing_100}>
        <TextField
          name="customerPublicId"
          label="Customer public ID"
          autoCapitalize="none"
          autoCorrect={false}
          testID="customer-public-id-input"
        />
        <SubmitButton
          label="Impersonate"
          onPress={handleSubmit(impersonate)}
          testID="submit-button"
        />
      </Page.Content>
    </Page>
  );
}
