import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteName, RouteParams } from './routes';

const none = {};

/**
 * What a screen was opened with, by the name of its route.
 * All of it may be missing: a page that is loaded anew, or a command of a web page, opens a screen without.
 */
export const useParams = <Name extends RouteName>(_route: Name): Partial<NonNullable<RouteParams[Name]>> =>
  useRoute<RouteProp<RouteParams, Name>>().params ?? none;
