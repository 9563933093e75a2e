import type { ComponentType, ReactElement } from 'react';

export type ToastId = string | number;

export interface Toasts {
  /** Shows a toast, drawn as given, until its time is over or it is pressed. */
  show(drawing: ReactElement): ToastId;
  /** Does nothing to a toast that has gone. */
  dismiss(id: ToastId): void;
  /** Where the toasts appear. */
  Host: ComponentType;
}
