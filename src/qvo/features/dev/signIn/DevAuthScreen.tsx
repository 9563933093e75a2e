import { useEffect, useEffectEvent } from 'react';
import { z } from 'zod';

import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { Checkbox } from '@qvo/design-system/forms/Checkbox';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { NavigationFlow } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useCreateDevAuthToken } from '@qvo/providers/api/codegen/developer/developer';
import { signInWithCustomToken } from '@qvo/providers/authentication/firebase';
import { showAlert } from '@qvo/services/alert/alert';
import { phoneSchema } from '@qvo/utils/phone/phone';
import { PhoneInputField } from '@qvo/utils/phone/PhoneInputField';

import { describeFailure } from './describeFailure';

const schema = z.object({ phoneNumber: phoneSchema('US'), resetAccount: z.boolean() });

/** Signs in by phone number without a code, also from `/dev/dev-auth?phoneNumber=2125550100`. */
export const DevAuthScreen = () => (
  <ForceRedirectContainer ifUserShouldNotBeIn={NavigationFlow.AUTH}>
    <Form schema={schema} defaultValues={{ phoneNumber: '', resetAccount: false }}>
      <DevAuthForm />
    </Form>
  </ForceRedirectContainer>
);

function DevAuthForm() {
  const { handleSubmit } = useFormContextWithSchema(schema);
  const { mutateAsync: createToken } = useCreateDevAuthToken();
  const { phoneNumber, resetAccount } = useTextParams();

  const signIn = async (data: z.output<typeof schema>) => {
    try {
      const { token } = await createToken({ data });
      if (token) await signInWithCustomToken(token);
      else showAlert('Error', 'No token found in response');
    } catch (error) {
      showAlert('Error', describeFailure(error));
    }
  };

  const signInFromLink = useEffectEvent(signIn);
  useEffect(() => {
    if (!phoneNumber) return;
    void signInFromLink({
      phoneNumber: `+1${phoneNumber}`,
      resetAccount: Boolean(resetAccount) && resetAccount !== 'false',
    });
  }, [phoneNumber, resetAccount]);

  return (
    <Page>
      <Page.Content gap={getTheme().spacing.stacks.spacing_100}>
        <PhoneInputField
          name="phoneNumber"
          label="Phone"
          country="US"
          testID="phone-number-input"
        />
        <Checkbox name="resetAccount" label="Reset account" testID="reset-account-checkbox" />
        <SubmitButton label="Log in" onPress={handleSubmit(signIn)} testID="submit-button" />
      </Page.Content>
    </Page>
  );
}
