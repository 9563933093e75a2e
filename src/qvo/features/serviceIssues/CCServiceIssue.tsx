import type { ServiceIssueProps } from './ServiceIssue';
import { IssueCard } from './tiles/IssueCard';

/** The warning above a household bill that the user pays in the biller's portal. */
export function CCServiceIssue({ translationKeys, ...props }: ServiceIssueProps) {
  return (
    <IssueCard
      {...props}
      translationKeys={{ ...translationKeys, message: translationKeys?.status }}
      headerType="header.sm"
    />
  );
}
