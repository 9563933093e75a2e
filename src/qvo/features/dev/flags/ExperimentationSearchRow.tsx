/*
 * Joins a search field with a caption such as "showing 3 of 40 results". Whether the counts appear
 * follows the live text, but the counts themselves come from the parent, which learns the query
 * after the typing pause.
 */
import { Typography } from '@qvo/design-system/theme/Typography';

import { SearchField } from '../SearchField';

interface Props {
  totalResults: number;
  filteredResults: number;
  onQueryChange: (query: string) => void;
}

export const ExperimentationSearchRow = ({
  totalResults,
  filteredResults,
  onQueryChange,
}: Props) => (
  <SearchField
    placeholder="Search..."
    testID="experimentation-search"
    onQueryChange={onQueryChange}
    renderCaption={(hasText) => (
      <Typography type="body.sm" color="tokens.text.subdued">
        {hasText ? `showing ${filteredResults} of ${totalResults} results` : 'viewing all results'}
      </Typography>
    )}
  />
);
