import { registerRootComponent } from 'expo';
import { App } from '@/App';
import { startServices } from '@/start';

startServices();
registerRootComponent(App);
