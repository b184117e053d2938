/*
 * Starts the app: lookAhead runs before App is mounted, and the screen scripts are prepared
 * afterwards.
 */
import { App } from '#/app/App';
import { lookAhead } from '#/app/launch/lookAhead';
import { mountApp } from '#/platform/mountApp';
import { prepareScreenScripts } from '#/platform/screenScripts';

mountApp(App, lookAhead());
prepareScreenScripts();
