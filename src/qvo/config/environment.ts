/*
 * Turns the build's environment name into flags the app can test.
 */
import { buildConfig } from './buildConfig';

/**
 * Only the exact word production counts, so a build with no ENVIRONMENT set is treated as
 * non-production and has the dev menu enabled.
 */
export const IS_PRODUCTION = buildConfig.ENVIRONMENT === 'production';
export const ENABLE_DEV_MENU = !IS_PRODUCTION;
