import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
// Push messages are also handed over while no screen is open.
import '@/core/push/useNotificationController';

registerRootComponent(App);
