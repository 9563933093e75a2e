import { TextInput } from 'react-native';
import type { TextInputProps } from 'react-native';

type Input = TextInput & { props: TextInputProps };

/** Moves the focus between text inputs like a device; returns the focused input's test ID. */
export const simulateFocus = () => {
  let focused: Input | undefined;
  jest.spyOn(TextInput.prototype, 'isFocused').mockImplementation(function (this: Input) {
    return this === focused;
  });
  jest.spyOn(TextInput.prototype, 'focus').mockImplementation(function (this: Input) {
    if (this === focused) return;
    const left = focused;
    focused = this;
    left?.props.onBlur?.({} as never);
    this.props.onFocus?.({} as never);
  });
  return () => focused?.props.testID;
};
