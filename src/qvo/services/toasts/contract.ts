import type { ComponentType, ReactElement } from 'react';

export type ToastId = string | number;

export interface Toasts {
  /** Shows a toast, rendered as given, until it times out or is pressed. */
  show(drawing: ReactElement): ToastId;
  /** Does nothing to a toast that has gone. */
  dismiss(id: ToastId): void;
  /** Where the toasts appear. */
  Host: ComponentType;
}
