import { type Sandbox, startSandbox } from '../server';

/** Local services of a test's own, without the built app. */
export const startServices = () =>
  startSandbox({ ports: 'free', appFolder: '', appOrigin: globalThis.location?.origin });

/** What the backend answers to somebody who is signed in. */
export async function callBackend(
  { urls, world }: Sandbox,
  path: string,
  body: object = {},
  caller = world.ready.user,
) {
  const { token } = world.sessions.start(caller, 'user');
  const response = await fetch(`${urls.api}/api/v1/${path}`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}` },
    body: body instanceof FormData ? body : JSON.stringify(body),
  });
  return response.json();
}
