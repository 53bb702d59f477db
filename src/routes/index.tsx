export { AppEntry as default } from '@/features/app-shell/app-entry';
