/*
 * Renders a search box that hands its text to the parent after a pause in typing. The text lives
 * in a small form of its own: SearchField creates the form, and SearchRow, which must be rendered
 * inside it, watches and changes its one value. The caption is drawn from the live text, so it can
 * be ahead of the query the parent last received.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useWatch } from 'react-hook-form';
import { z } from 'zod';

import { SearchIcon, XCircleIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { TextField } from '@qvo/design-system/forms/TextField';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';

const { colors, spacing } = getTheme();

const TYPING_PAUSE_MS = 300;
const CLEAR_ICON_SIZE = 24;
const schema = z.object({ searchQuery: z.string() });

interface Props {
  placeholder: string;
  testID: string;
  /** Called once the typing pauses, and right away when the field is cleared. */
  onQueryChange: (query: string) => void;
  renderCaption?: (hasText: boolean) => ReactNode;
}

export const SearchField = (props: Props) => (
  <Form schema={schema} defaultValues={{ searchQuery: '' }}>
    <SearchRow {...props} />
  </Form>
);

function SearchRow({ placeholder, testID, onQueryChange, renderCaption }: Props) {
  const { control, setValue } = useFormContextWithSchema(schema);
  const text = useWatch({ control, name: 'searchQuery' });

  // Calls the newest onQueryChange without being a dependency of the effect, so a parent that
  // passes a new function on each render does not restart the timer.
  const report = useEffectEvent(onQueryChange);
  // Each change cancels the timer of the one before: "a" at 0 ms and "ab" at 200 ms give a single
  // report of "ab" at 500 ms. The effect also runs on mount, so an untouched field reports an
  // empty query once.
  useEffect(() => {
    const timer = setTimeout(() => report(text), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  // Emptying the value also restarts the timer, which drops a pending report of the old text and
  // reports the empty query a second time after the pause.
  const clear = () => {
    setValue('searchQuery', '');
    onQueryChange('');
  };

  return (
    <>
      <Columns space={spacing.stacks.spacing_50} alignY="center">
        <Column>
          <TextField
            name="searchQuery"
            placeholder={placeholder}
            leftIcon={SearchIcon}
            smallTextField
            autoCapitalize="none"
            autoCorrect={false}
            testID={testID}
          />
        </Column>
        {text ? (
          <AnimatedPressable
            onPress={clear}
            accessibilityRole="button"
            accessibilityLabel="Clear search"
            testID={`${testID}-clear`}
          >
            <XCircleIcon
              width={CLEAR_ICON_SIZE}
              height={CLEAR_ICON_SIZE}
              color={colors.tokens['icon.critical']}
            />
          </AnimatedPressable>
        ) : null}
      </Columns>
      {renderCaption?.(Boolean(text))}
    </>
  );
}
