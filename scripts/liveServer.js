const fs = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, '../server');

const lastChange = () =>
  Math.max(
    ...fs
      .readdirSync(folder, { recursive: true })
      .map((file) => fs.statSync(path.join(folder, file)).mtimeMs),
  );

/**
 * The development server as a middleware. An edit in `server/` works with the next request: the code is loaded anew and
 * goes on with the same records, so that nobody is signed out. What `server/demo` fills in comes with a restart.
 */
function liveServer() {
  let rabbitry;
  let loaded = 0;

  function current() {
    const changed = lastChange();
    if (changed === loaded) return rabbitry;
    for (const file of Object.keys(require.cache)) if (file.startsWith(folder)) delete require.cache[file];
    const { createRabbitry } = require('tsx/cjs/api').require('../server/handler.ts', __filename);
    rabbitry = createRabbitry({ world: rabbitry?.world() });
    loaded = changed;
    return rabbitry;
  }

  return (request, response, next) => {
    try {
      current().handle(request, response).catch(next);
    } catch (error) {
      // A slip in the code that was just saved.
      console.error(error);
      next(error);
    }
  };
}

module.exports = { liveServer };
