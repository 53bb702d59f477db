import { startSandbox } from './server';

// A development server gives its own address, so that the services answer the app there.
const [appOrigin] = process.argv.slice(2);

try {
  const { urls, world } = await startSandbox({ printCodes: true, appOrigin });
  const { user, pilot } = world.ready;
  console.log(`
禾翼云途  ${urls.app}

Log in with one of these, or with any other mobile number: its code appears here.
  用户  ${user.phone}  code ${world.smsCodes.prepare(user.phone)}
  飞手  ${pilot.phone}  code ${world.smsCodes.prepare(pilot.phone)}

Ctrl+C ends it.
`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
