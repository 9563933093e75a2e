/*
 * Asks for route params as JSON and navigates to the given path with them. Typed text goes into a
 * ref and is parsed only when the user presses Navigate; parseParams then gives params, an error
 * or neither. An error is shown in the sheet, which stays open, while the other two outcomes close
 * it and push the route.
 */
import { useRef, useState, type Ref } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';

import { SheetTextInput } from '../SheetTextInput';
import { parseParams } from './routeSections';

const { stacks } = getTheme().spacing;

interface Props {
  ref: Ref<ModalHandle>;
  pathname: string;
  closeModal: () => void;
}

export function RouteParamsSheet({ ref, pathname, closeModal }: Props) {
  // A ref, so that typing does not re-render the sheet.
  const text = useRef('');
  // State and not a ref, because the message has to appear on screen. Undefined hides it.
  const [error, setError] = useState<string>();

  // Serves typing and dismissal alike. Any edit removes the old message, as it described text that
  // has since changed.
  const changeText = (next: string) => {
    text.current = next;
    setError(undefined);
  };
  const navigate = () => {
    // Blank text gives neither params nor an error, so the bare path is pushed. "{}" gives an
    // empty object, which is truthy, so the path is pushed together with empty params.
    const { params, error: problem } = parseParams(text.current);
    if (problem) return setError(problem);
    // The params are parsed before the sheet closes, so the reset on dismissal cannot lose them.
    closeModal();
    router.push(params ? { pathname, params } : pathname);
  };

  // Dismissal empties the text and the error, so params typed for one route are not carried over
  // to the next one.
  return (
    <BottomSheet
      ref={ref}
      variant="selection"
      testID="route-params-modal"
      title="Navigate with params"
      primaryButtonText="Navigate"
      onPrimaryPress={navigate}
      secondaryButtonText="Cancel"
      onSecondaryPress={closeModal}
      onDismiss={() => changeText('')}
    >
      <Stack space={stacks.spacing_50}>
        <Typography type="body.md">
          Route: <Typography type="body.md.bold">{pathname}</Typography>
        </Typography>
        <Typography type="label.sm">Params (optional JSON object):</Typography>
        <SheetTextInput
          multiline
          numberOfLines={6}
          placeholder='{"id": "123", "tab": "details"}'
          onChangeText={changeText}
          testID="route-params-input"
        />
        {error ? (
          <Typography type="body.sm" color="tokens.text.critical">
            {error}
          </Typography>
        ) : null}
        <Typography type="body.sm" color="tokens.text.subdued">
          💡 Tip: Tap to navigate without params, long-press to add params
        </Typography>
      </Stack>
    </BottomSheet>
  );
}
