/*
 * Keeps a pressed flag for a control and wraps the caller's press handlers, so that one event
 * updates the flag and still reaches the caller. The control must attach the returned handlers, or
 * the flag stays false.
 */
import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressHandler = ((event: GestureResponderEvent) => void) | null;

interface PressHandlers {
  onPressIn?: PressHandler;
  onPressOut?: PressHandler;
}

/** Whether the control is being pressed, and the handlers that track it. */
export const usePressed = ({ onPressIn, onPressOut }: PressHandlers) => {
  const [isPressed, setIsPressed] = useState(false);
  return {
    isPressed,
    pressHandlers: {
      onPressIn: (event: GestureResponderEvent) => {
        setIsPressed(true);
        onPressIn?.(event);
      },
      onPressOut: (event: GestureResponderEvent) => {
        setIsPressed(false);
        onPressOut?.(event);
      },
    },
  };
};
