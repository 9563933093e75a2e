/*
 * Declares a single markdown screen event that takes properties.
 */
import { newAnalyticsEventGroup } from '../newAnalyticsEventGroup';

export const MarkdownEvents = newAnalyticsEventGroup({
  screen_markdown_file: 'properties',
});
