export { allRoutes as ctx } from './allRoutes';

/** The phone's bundle holds every route. */
export const useAreRoutesReady = () => true;
