/*
 * Shows toasts through sonner-native; the press handler reads `id` later, once `toast.custom` has
 * returned it.
 */
import { toast, Toaster } from 'sonner-native';

import type { Toasts } from './contract';

export const toasts: Toasts = {
  show: (drawing) => {
    const id = toast.custom(drawing, { onPress: () => toast.dismiss(id) });
    return id;
  },
  dismiss: (id) => {
    toast.dismiss(id);
  },
  Host: () => <Toaster theme="light" />,
};
