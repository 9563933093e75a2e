import { Typography, type TypographyProps } from './Typography';

/** Sets a string in the partner's type and leaves any other content as it is. */
export function TextOrContent({ children, ...props }: TypographyProps) {
  return typeof children === 'string' ? <Typography {...props}>{children}</Typography> : children;
}
