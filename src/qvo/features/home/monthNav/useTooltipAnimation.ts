/*
 * Runs the timeline of a tooltip: wait, fade in with a pulse, then fade out and report that it is
 * hidden. Two timers start the phases, and the animated values carry the progress to the styles of
 * the caller. isShown turns true when the fade-in starts and false only after the fade-out has
 * finished, so the bubble stays mounted while it fades.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Platform } from 'react-native';

const FADE_IN_MS = 400;
const FADE_OUT_MS = 300;
const PULSE_PHASE_MS = 1_000;

export interface TooltipTiming {
  delay: number;
  /** Zero or less keeps the tooltip until it unmounts. */
  duration: number;
  onHide?: () => void;
}

const animate = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });

/** Fades a tooltip in after its delay, pulses its target, and fades it out. All values run 0 to 1. */
export function useTooltipAnimation({ delay, duration, onHide }: TooltipTiming) {
  // Created once in state, so a render never replaces a value that an animation is driving.
  const [values] = useState(() => ({
    slide: new Animated.Value(0),
    opacity: new Animated.Value(0),
    pulse: new Animated.Value(0),
  }));
  const [isShown, setIsShown] = useState(false);
  // An effect event sees the latest onHide without being a dependency, so a new callback on each
  // render doesn't restart the timers.
  const handleHide = useEffectEvent(() => {
    setIsShown(false);
    onHide?.();
  });

  useEffect(() => {
    const { slide, opacity, pulse } = values;
    Object.values(values).forEach((value) => value.setValue(0));
    const fadeIn = Animated.parallel(
      [slide, opacity].map((value) => animate(value, 1, FADE_IN_MS)),
    );
    const fadeOut = Animated.parallel(
      [opacity, pulse].map((value) => animate(value, 0, FADE_OUT_MS)),
    );
    const pulsing = Animated.loop(
      Animated.sequence([animate(pulse, 1, PULSE_PHASE_MS), animate(pulse, 0, PULSE_PHASE_MS)]),
    );

    const show = () => {
      setIsShown(true);
      fadeIn.start();
      pulsing.start();
    };
    const hide = () => {
      // The loop drives pulse, and so does the fade-out; it must stop first.
      pulsing.stop();
      // A fade-out cut short by the cleanup reports finished as false, so onHide isn't called for
      // it.
      fadeOut.start(({ finished }) => finished && handleHide());
    };
    // Both timers count from the same moment: a delay of 3000 and a duration of 6000 start the
    // fade-out at 9000 ms.
    const timers = [setTimeout(show, delay)];
    if (duration > 0) timers.push(setTimeout(hide, delay + duration));

    return () => {
      timers.forEach(clearTimeout);
      [fadeIn, fadeOut, pulsing].forEach((animation) => animation.stop());
    };
  }, [values, delay, duration]);

  return { ...values, isShown };
}
