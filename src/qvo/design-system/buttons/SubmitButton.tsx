import { useFormState } from 'react-hook-form';

import { Button } from '@qvo/design-system/buttons/Button';
import type { ButtonProps } from '@qvo/design-system/buttons/Button';

/** A button that shows the spinner while the form around it is submitting. */
export const SubmitButton = ({ loading = false, ...props }: ButtonProps) => {
  const { isSubmitting } = useFormState();
  return <Button {...props} loading={loading || isSubmitting} />;
};
