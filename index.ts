import { registerRootComponent } from 'expo';
import { App } from '#/app/App';
import { postponeSharedScript } from '#/platform/sharedScript';

registerRootComponent(App);
postponeSharedScript();
