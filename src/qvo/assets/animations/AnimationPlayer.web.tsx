/*
 * Plays a Lottie animation in the browser by letting lottie-web draw into a div that React leaves
 * empty.
 */
import type { LottieViewProps } from 'lottie-react-native';
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';

export function AnimationPlayer({ source, autoPlay, loop, webStyle, testID }: LottieViewProps) {
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!container.current) return;
    const animation = lottie.loadAnimation({
      container: container.current,
      // The player writes into the data that it is given.
      animationData: structuredClone(source),
      autoplay: autoPlay,
      loop,
    });
    // A changed source or option also ends up here, so the old drawing is removed before the next
    // one starts.
    return () => animation.destroy();
  }, [source, autoPlay, loop]);

  return <div ref={container} style={webStyle} data-testid={testID} aria-hidden />;
}
