import { IssueCard, type IssueCardProps } from './tiles/IssueCard';

/** The light tile, colored by its severity. */
export function ServiceIssueLight(props: IssueCardProps) {
  return <IssueCard {...props} headerType="section.title" />;
}
