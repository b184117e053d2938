/*
 * Serves the finished web build together with the development server's answers, and prints the
 * address and the demo account. A missing build rejects before a port is opened, and the last
 * lines turn any rejection into a message and exit code 1.
 */
import fs from 'node:fs';
import path from 'node:path';

import { createRabbitry } from '../server/handler';
import { openSite } from './site';

const folder = path.resolve(__dirname, '../dist/web');
const { PORT, HOST } = process.env;

async function serve() {
  if (!fs.existsSync(folder)) throw new Error('There is no build to serve yet: npm run build');
  const rabbitry = createRabbitry();
  const { address } = await openSite(folder, rabbitry, { port: Number(PORT || 8081), host: HOST });
  const { email, password } = rabbitry.demoAccount;
  console.log(`Quillmere is open at ${address}\nSign in with ${email} and the password ${password}`);
}

serve().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
