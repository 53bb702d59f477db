import { getStartRoute } from '@/features/app-shell/start-route';
import { startApp } from '@/platform/app-start';

startApp(getStartRoute);
