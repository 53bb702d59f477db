import { commonRoutes } from './routes';

/** With one slash in front and none at the end. */
export function normalizePath(path: string): string {
  const text = path.startsWith('/') ? path : `/${path}`;
  return text.length > 1 && text.endsWith('/') ? text.slice(0, -1) : text;
}

/** Whether one of the login screens shows at this path. */
export function isLoginPath(path: string): boolean {
  const shown = normalizePath(path);
  return shown === commonRoutes.login || shown === commonRoutes.loginSms;
}
