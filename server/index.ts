import { createServer } from 'node:http';

import { createRabbitry } from './handler';

const port = Number(process.env.PORT ?? 8090);
const host = process.env.HOST ?? '127.0.0.1';
const rabbitry = createRabbitry();

createServer(async (request, response) => {
  if (!(await rabbitry.handle(request, response))) response.writeHead(404).end();
}).listen(port, host, () => {
  const { email, password } = rabbitry.demoAccount;
  console.log(`Development server: http://${host}:${port}/server/`);
  console.log(`Sign in with ${email} and ${password}`);
});
