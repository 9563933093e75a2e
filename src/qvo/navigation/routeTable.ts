export { allRoutes as ctx } from './allRoutes';
