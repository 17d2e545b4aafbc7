import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from '@/app/App';

AppRegistry.registerComponent('DidorEvaRN', () => App);
// Expo's own native project and the browser's page ask for the root component by another name.
registerRootComponent(App);
