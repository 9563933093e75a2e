import { useImperativeHandle, useRef } from 'react';

import type { CardPageProps } from './contract';

/** A browser cannot script a cross-origin frame, so it asks the sandbox's page to click itself. */
export function CardPage({ ref, url, onFailed }: CardPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    clickPan: () => {
      // Only a focused document may write to the clipboard.
      frame.current?.focus();
      frame.current?.contentWindow?.postMessage({ type: 'click-pan' }, new URL(url).origin);
    },
  }));

  return (
    <iframe
      ref={frame}
      title="Virtual card"
      src={url}
      allow="clipboard-write"
      data-testid="virtual-card-page"
      onError={() => onFailed({ description: 'The frame did not load.' })}
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}
