/*
 * Starts the development server: each request goes to the rabbitry's handler, a false result
 * becomes an empty 404, and a failure is logged and ends the connection.
 */
import { createServer } from 'node:http';

import { createRabbitry } from './handler';

const port = Number(process.env.PORT ?? 8090);
const host = process.env.HOST ?? '127.0.0.1';
const rabbitry = createRabbitry();

createServer((request, response) => {
  rabbitry
    .handle(request, response)
    .then((isAnswered) => isAnswered || response.writeHead(404).end())
    // An upload that was cut off, say.
    .catch((error: unknown) => {
      console.error(error);
      // Headers may be out already, so no error status is sent.
      response.destroy();
    });
}).listen(port, host, () => {
  const { email, password } = rabbitry.demoAccount;
  console.log(`Development server: http://${host}:${port}/server/`);
  console.log(`Sign in with ${email} and ${password}`);
});
