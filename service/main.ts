// Starts the local service: PORT=8080 npx tsx service/main.ts. With PAGE_PORT set, another program
// serves the application there. Only this machine gets in; with HOST=0.0.0.0 others do too, and can
// read the codes of all sign-ins.
import {existsSync} from 'node:fs';
import {demoAccount} from './data/people';
import {startService} from './server';

const port = Number(process.env.PORT || 8080);
const pagePort = process.env.PAGE_PORT || port;
const webFolder = process.env.WEB_FOLDER || 'build/web';

startService({
  port,
  host: process.env.HOST || undefined,
  webFolder: existsSync(webFolder) ? webFolder : undefined,
  tellCode: (phone, code) => console.log(`  Code for ${phone}: ${code}`),
}).then(() =>
  console.log(`
  Open http://localhost:${pagePort}

  Sign in with any Vietnamese mobile number, such as 0912345678. The code appears here and on
  the code screen. Or use ${demoAccount.phone} with the password ${demoAccount.password}
`),
);
