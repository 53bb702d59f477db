/*
 * Loads settings and packages first, then builds for phones or the browser.
 */
import { buildBrowserApp, buildPhoneApps, loadLocalSettings } from './lib/build.js';
import { ensurePackages } from './lib/install.js';

loadLocalSettings();
ensurePackages();
if (process.argv[2] === 'phone') buildPhoneApps();
else buildBrowserApp();
