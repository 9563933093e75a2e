/*
 * Offers hooks for the test facilities under /admin: mock rules and scenarios, the clock, the
 * cache, a health check and the action log. These paths name no customer, so the query options
 * here begin with get.
 */
import { createMutation, createQuery } from '../hooks';

export const [getGetMockRulesQueryKey, getGetMockRulesQueryOptions, useGetMockRules] =
  createQuery('getMockRules');
export const [getSetMockStatusMutationOptions, useSetMockStatus] = createMutation('setMockStatus');
export const [getGetClockQueryKey, getGetClockQueryOptions, useGetClock] = createQuery('getClock');
export const [getSetClockMutationOptions, useSetClock] = createMutation('setClock');
/**
 * Calls the server's cache endpoint. Nothing here touches the query cache that the app itself
 * holds.
 */
export const [getClearCacheMutationOptions, useClearCache] = createMutation('clearCache');
export const [getGetMockScenariosQueryKey, getGetMockScenariosQueryOptions, useGetMockScenarios] =
  createQuery('getMockScenarios');
export const [getGetMockPreviewQueryKey, getGetMockPreviewQueryOptions, useGetMockPreview] =
  createQuery('getMockPreview');
export const [getHealthCheckQueryKey, getHealthCheckQueryOptions, useHealthCheck] =
  createQuery('healthCheck');
export const [getGetActionLogQueryKey, getGetActionLogQueryOptions, useGetActionLog] =
  createQuery('getActionLog');
