export { SmsLoginScreen as default } from '@/features/app-shell/login/sms-login-screen';
