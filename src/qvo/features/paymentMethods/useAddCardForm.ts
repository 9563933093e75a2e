import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import type { CardChangeEvent } from './CardInput';
import type { AddCardFormValues } from './useAddCardSchema';

/** The enclosing form of a card, with what ties the card field to it. */
export function useAddCardForm() {
  const { t } = useTranslation('addCard');
  const form = useFormContext<AddCardFormValues>();
  const { clearErrors, getValues, setError, setValue } = form;

  const handleCardChange = ({ complete, error }: Partial<CardChangeEvent>) => {
    if (error) setError('card', { type: 'stripe', message: error.message });
    else clearErrors('card');
    setValue('card', complete);
  };

  /** Submits the form unless the card, for which the schema has no rule, is incomplete. */
  const handleFormSubmit = (submit: () => unknown) => {
    const { card, name } = getValues();
    if (card !== true) setError('card', { type: 'manual', message: t('missingFieldError') });
    else if (name) submit();
  };

  return { ...form, handleCardChange, handleFormSubmit };
}
