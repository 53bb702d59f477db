/*
 * Builds the router's address of a trainer page; the feature is an argument of its own and so is
 * left out of the other parameters' type.
 */
import type { RouteParams } from '@/core/navigation/route-params';
import type { CaacFeature } from './caac-features';

type FeatureParams = Omit<RouteParams['/caac/[feature]'], 'feature'>;

export const caacRoute = (feature: CaacFeature, params: FeatureParams = {}) =>
  ({ pathname: '/caac/[feature]', params: { ...params, feature } }) as const;
