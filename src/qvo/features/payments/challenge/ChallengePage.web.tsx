/*
 * Embeds the address in an iframe and listens on the window for as long as it is mounted. Of the
 * contract's callbacks it calls only those for a finished load and for the completion message.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { CHALLENGE_COMPLETE, type ChallengePageProps } from './contract';

/** In the browser the bank's page is an iframe, which only exposes its messages. */
export function ChallengePage({ url, testID, onMessage, onLoadEnd }: ChallengePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const handleMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    // Other frames and scripts can post to this window too, so the sender must be this iframe.
    if (source === frame.current?.contentWindow && data?.type === CHALLENGE_COMPLETE) onMessage();
  });

  // The listener is added once, and the effect event still calls the latest `onMessage`.
  useEffect(() => {
    const listen = (event: MessageEvent) => handleMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      title="3-D Secure"
      src={url}
      data-testid={testID}
      onLoad={onLoadEnd}
      style={{ flex: 1, border: 0 }}
    />
  );
}
