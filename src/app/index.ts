import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { enableFreeze } from 'react-native-screens';
import { App } from './App';

void SplashScreen.preventAutoHideAsync();
enableFreeze(true);
registerRootComponent(process.env.EXPO_PUBLIC_GALLERY ? require('@/gallery/Gallery').Gallery : App);
