import { useTranslation } from 'react-i18next';

import { TextField } from '@qvo/design-system/forms/TextField';
import { VerificationCode } from '@qvo/design-system/forms/VerificationCode';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BillerAuthSessionAuthState } from '@qvo/providers/api/codegen/schemas/billerAuthSessionAuthState';

import { getStepFields } from '../session/authSession';

const CODE_LENGTH = 6;

interface Props {
  currentAuthState: BillerAuthSessionAuthState | undefined;
  onOtpCompleted: () => void;
}

/** The inputs that the current step asks for. */
export function AuthFormRenderer({ currentAuthState, onOtpCompleted }: Props) {
  const fields = getStepFields(currentAuthState);
  if (fields.length === 0) return null;
  if (fields.includes('OTP')) {
    return (
      <Box alignX="center">
        <VerificationCode
          name="OTP"
          length={CODE_LENGTH}
          onCompleted={onOtpCompleted}
          testID="verification-code"
        />
      </Box>
    );
  }
  return (
    <ControlledLoginForm
      showUsernameField={fields.includes('USERNAME')}
      showPasswordField={fields.includes('PASSWORD')}
    />
  );
}

function ControlledLoginForm({ showUsernameField = false, showPasswordField = false }) {
  const { t } = useTranslation('whiteLabelLogin', { keyPrefix: 'form' });
  const hasBoth = showUsernameField && showPasswordField;
  const singleFieldId = showUsernameField ? 'username-form' : 'password-form';

  return (
    <Stack space={2} testID={hasBoth ? 'login-form' : singleFieldId}>
      {showUsernameField && (
        <TextField
          name="USERNAME"
          label={t('emailLabel')}
          contentType="emailAddress"
          nextField={hasBoth && 'PASSWORD'}
          testID="username-field"
        />
      )}
      {showPasswordField && (
        <TextField
          name="PASSWORD"
          label={t('passwordLabel')}
          obfuscation={{ initial: true, toggle: true }}
          autoCapitalize="none"
          autoCorrect={false}
          testID="password-field"
        />
      )}
    </Stack>
  );
}
