import type { Ref } from 'react';

export interface CardPageHandle {
  /** Clicks the page's card number, which makes the page copy it. */
  clickPan: () => void;
}

/** Without the page's URL: whoever has that can read the full card number. */
export interface CardPageFailure {
  code?: number;
  domain?: string;
  description?: string;
}

export interface CardPageProps {
  ref?: Ref<CardPageHandle>;
  url: string;
  onFailed: (failure: CardPageFailure) => void;
}
