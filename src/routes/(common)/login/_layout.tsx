export { LoginLayout as default } from '@/features/app-shell/login/login-layout';
