import { App } from '#/app/App';
import { lookAhead } from '#/app/launch/lookAhead';
import { mountApp } from '#/platform/mountApp';
import { postponeSharedScript } from '#/platform/sharedScript';

mountApp(App, lookAhead());
postponeSharedScript();
