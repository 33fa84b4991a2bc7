import type { ComponentType } from 'react';
import { ROUTES, type RouteName } from '@/services/navigation/routeOptions';
import { lazyPage as lazy } from './lazyPage';
import { loadedSignedIn, loadSignedIn } from './loadSignedIn';

/** The pages before the sign-in, each a lazy file of its own. `signedIn/screens.ts` lists all others. */
const signInScreens = {
  ChangePassword: lazy(() => import('@/features/auth/password/ChangePassword')),
  ForceUpdatePassword: lazy(() => import('@/features/auth/password/ForceUpdatePassword')),
  forgotPassword: lazy(() => import('@/features/auth/password/ForgotPassword')),
  forgotPasswordConfirmation: lazy(() => import('@/features/auth/password/ForgotPasswordConfirmation')),
  forgotPasswordPin: lazy(() => import('@/features/auth/pin/ForgotPasswordPin')),
  forgotPin: lazy(() => import('@/features/auth/pin/ForgotPin')),
  Login: lazy(() => import('@/features/auth/Login')),
  NewOtp: lazy(() => import('@/features/auth/otp/NewOtp')),
  otpRegistration: lazy(() => import('@/features/auth/otp/OtpRegistration')),
  pinConfirmation: lazy(() => import('@/features/auth/pin/PinConfirmation')),
  pinOTP: lazy(() => import('@/features/auth/otp/PinOtp')),
  pinRegistration: lazy(() => import('@/features/auth/pin/PinRegistration')),
  pinVerifySuccess: lazy(() => import('@/features/auth/pin/PinVerifySuccess')),
  recomendationPin: lazy(() => import('@/features/auth/pin/RecomendationPin')),
  Register: lazy(() => import('@/features/auth/registration/Register')),
  signupVideoScreen: lazy(() => import('@/features/auth/videos/SignupVideoScreen')),
  staticPage: lazy(() => import('@/features/auth/registration/StaticPage')),
  Verification: lazy(() => import('@/features/auth/Verification')),
  verifySuccess: lazy(() => import('@/features/auth/otp/VerifySuccess')),
  videoOnboarding: lazy(() => import('@/features/auth/videos/VideoOnboarding')),
  OtpAddBankAccount: lazy(() => import('@/features/auth/otp/OtpAddBankAccount')),
};

type SignedInRoute = Exclude<RouteName, keyof typeof signInScreens>;

const signedInScreen = (name: SignedInRoute) => {
  const pick = (file?: { screens: Record<SignedInRoute, ComponentType> }) => file?.screens[name];
  return lazy(
    async () => ({ default: pick(await loadSignedIn())! }),
    () => pick(loadedSignedIn()),
  );
};

const isSignedInRoute = (name: RouteName): name is SignedInRoute => !(name in signInScreens);

export const screens = {
  ...signInScreens,
  ...Object.fromEntries(ROUTES.filter(isSignedInRoute).map((name) => [name, signedInScreen(name)])),
} as Record<RouteName, ReturnType<typeof lazy>>;
