/**
 * Everything behind the sign-in, as one lazy file. Expo puts whatever two lazy files share into the first
 * download, so nothing in here is loaded lazily on its own, and only `../loadSignedIn` imports this.
 */
import '@/platform/input/mouseDrag';

export * as screens from './screens';
export { SignedInOverlays } from './SignedInOverlays';
