import { Typography } from '@qvo/design-system/theme/Typography';

/** The root of the route group. Nothing in the app navigates here. */
export const ServiceIssuesScreen = () => <Typography>Service Issues Content</Typography>;
