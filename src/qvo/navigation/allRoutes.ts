/** Every route file by its path; a file is evaluated when its route is first looked up. */
export const allRoutes = require.context('../routes', true, /\.tsx?$/);
