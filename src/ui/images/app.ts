/*
 * Holds the one logo that the login and profile groups share.
 */
import type { Picture } from './group';

export const appIcon: Picture = require('../../../assets/images/app/logo.svg');
