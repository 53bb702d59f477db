import { getStartRoute } from '@/features/app-shell/start-route';
import { startAt } from '@/platform/start-address';

startAt(getStartRoute);

// Last, since it draws the app as soon as it runs.
require('expo-router/entry');
