import { Fragment, type ReactNode } from 'react';

/** One line for each note; empty ones show nothing. */
export const Footnotes = ({ lines = [] }: { lines?: readonly ReactNode[] }) =>
  lines.map((line, index) => <Fragment key={index}>{line}</Fragment>);
