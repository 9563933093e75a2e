export { Analytics } from './Analytics';
export { AnalyticsV2 } from './AnalyticsV2';
