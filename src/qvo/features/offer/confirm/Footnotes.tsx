/*
 * Renders the given lines in order, or nothing without any.
 */
import { Fragment, type ReactNode } from 'react';

export const Footnotes = ({ lines = [] }: { lines?: readonly ReactNode[] }) =>
  lines.map((line, index) => <Fragment key={index}>{line}</Fragment>);
