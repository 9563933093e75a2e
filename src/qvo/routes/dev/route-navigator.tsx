export { RouteNavigatorScreen as default } from '@qvo/features/dev/routeNavigator/RouteNavigatorScreen';
