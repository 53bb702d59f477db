import { startSandbox } from './server';

// A development server gives its own address, so that the services answer the app there.
const [appOrigin] = process.argv.slice(2);
// Nobody who tries the app is to lose what they began to an expired login.
const accessTokenSeconds = 7 * 24 * 3600;

try {
  const { urls, world } = await startSandbox({ appOrigin, accessTokenSeconds });
  const { promotionDue, ready, smsCodes } = world;
  promotionDue.add(ready.user);
  smsCodes.deliver = (phone, code) => console.log(`Login code for ${phone}: ${code}`);
  console.log(`
禾翼云途  ${urls.app}

Log in with one of these, or with any other mobile number: its code appears here.
  用户  ${ready.user.phone}  code ${smsCodes.prepare(ready.user.phone)}
  飞手  ${ready.pilot.phone}  code ${smsCodes.prepare(ready.pilot.phone)}

Things to try, such as a chat message that arrives:  curl ${urls.api}/try

Ctrl+C ends it.
`);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
}
