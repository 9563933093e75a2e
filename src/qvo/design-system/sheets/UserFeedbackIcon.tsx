/*
 * Picks the icon and its color for a feedback type and draws it as a square of the given size.
 */
import {
  CheckCircleIcon,
  ExclamationCircleIcon,
  QuestionMarkCircleIcon,
  XCircleIcon,
} from '@qvo/assets/icons';
import { getTheme } from '@qvo/design-system/theme/theme';

export type UserFeedbackType = 'success' | 'error' | 'warning' | 'help' | 'info';

interface Props {
  type?: UserFeedbackType;
  size: number;
}

const { tokens } = getTheme().colors;

export const UserFeedbackIcon = ({ type, size }: Props) => {
  const box = { width: size, height: size };
  switch (type) {
    case 'success':
      return <CheckCircleIcon {...box} color={tokens['icon.success']} />;
    case 'error':
      return <XCircleIcon {...box} />;
    case 'warning':
      return <ExclamationCircleIcon {...box} />;
    case 'help':
      return <QuestionMarkCircleIcon {...box} fill={tokens['icon.brand']} />;
    // `info` and a missing type end up here and draw nothing.
    default:
      return null;
  }
};
