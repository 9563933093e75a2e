/*
 * Shows a list of options with one selected and hands the selected value to an action supplied by
 * the template hook. The outer component decides between spinner, form and leaving. The inner one
 * keeps the selection valid while the options change. The form is mounted only once there are
 * options, because its default is taken from the first of them.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { SingleSelectGroup } from '@qvo/design-system/forms/SingleSelectGroup';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useSingleSelectTemplate } from './membershipFees/useSingleSelectTemplate';

const { stacks } = getTheme().spacing;

const schema = z.object({ selection: z.string() });

type Choice = Omit<ReturnType<typeof useSingleSelectTemplate>, 'isLoading'>;

function ChoiceForm({ title, body, ctaLabel, options, ctaAction }: Choice) {
  const { setValue } = useFormContextWithSchema(schema);
  const selection = useWatch<z.infer<typeof schema>, 'selection'>({ name: 'selection' });
  // Compared with the current options, as a refetch can remove the selected one. If "b" is
  // selected and only "a" remains, this is false, the button is disabled, and the effect below
  // selects "a".
  const isSelected = options.some(({ value }) => value === selection);
  // Undefined for an empty list. The effect then leaves the selection alone and the button stays
  // disabled.
  const firstValue = options[0]?.value;
  useEffect(() => {
    if (!isSelected && firstValue) setValue('selection', firstValue);
  }, [isSelected, firstValue, setValue]);

  return (
    <Page backgroundColor="dark" testID="single-select-page">
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <Typography type="page.title" testID="single-select-page-title">
            {title}
          </Typography>
          <Typography testID="single-select-page-body">{body}</Typography>
          <SingleSelectGroup
            name="selection"
            options={options}
            testID="single-select-page-options"
          />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="dark">
        <Button
          label={ctaLabel}
          disabled={!isSelected}
          onPress={() => ctaAction(selection)}
          testID="single-select-page-cta"
        />
      </Page.Footer>
    </Page>
  );
}

/** One choice out of a few, such as how many overdue membership fees to pay. */
function SingleSelectPage() {
  const { isLoading, ...choice } = useSingleSelectTemplate();
  // Remembers that options were there, so a list that empties later does not replace the form with
  // the spinner.
  const hasHadOptions = useIsReadyOnce(!isLoading && choice.options.length > 0);

  // Holds only when loading has finished without options ever having appeared.
  const isEmpty = useIsReadyOnce(!isLoading) && !hasHadOptions;
  // Leaves only while this screen has focus, so it does not navigate from underneath another one.
  // The callback is memoized because a new one on each render would run the effect again.
  useFocusEffect(
    useCallback(() => {
      if (isEmpty) goBackOr(Screens.HOME);
    }, [isEmpty]),
  );

  if (!hasHadOptions) return <FullScreenLoadingSpinner testID="single-select-page-loading" />;
  return (
    <Form schema={schema} defaultValues={{ selection: choice.options[0]?.value }}>
      <ChoiceForm {...choice} />
    </Form>
  );
}

export const MmfPaymentSelect = () => <SingleSelectPage />;
