import { registerRootComponent } from 'expo';
import { ZAVMobileApp } from './ZAVMobileApp';

registerRootComponent(ZAVMobileApp);
