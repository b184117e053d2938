const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The reader of QR codes in browsers.
config.resolver.assetExts.push('wasm');

// `npm start` serves the development server from the app's own address, so that the browser keeps its cookie.
config.server.enhanceMiddleware = (serveApp) => {
  let rabbitry;
  return (request, response, next) => {
    if (!request.url.startsWith('/server/')) return serveApp(request, response, next);
    rabbitry ??= require('tsx/cjs/api').require('./server/handler.ts', __filename).createRabbitry();
    rabbitry.handle(request, response).catch(next);
  };
};

module.exports = config;
