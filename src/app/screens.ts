import type { ComponentType } from 'react';
import { ROUTES, type RouteName } from '@/services/navigation/routeOptions';
import { lazyPage } from './lazyPage';
import { loadedSignedIn, loadSignedIn } from './loadSignedIn';

/** The pages before the sign-in, each a lazy file of its own. `signedIn/screens.ts` lists all others. */
const signInScreens = {
  ChangePassword: lazyPage(() => import('@/features/auth/password/ChangePassword')),
  ForceUpdatePassword: lazyPage(() => import('@/features/auth/password/ForceUpdatePassword')),
  forgotPassword: lazyPage(() => import('@/features/auth/password/ForgotPassword')),
  forgotPasswordConfirmation: lazyPage(() => import('@/features/auth/password/ForgotPasswordConfirmation')),
  forgotPasswordPin: lazyPage(() => import('@/features/auth/pin/ForgotPasswordPin')),
  forgotPin: lazyPage(() => import('@/features/auth/pin/ForgotPin')),
  Login: lazyPage(() => import('@/features/auth/Login')),
  NewOtp: lazyPage(() => import('@/features/auth/otp/NewOtp')),
  otpRegistration: lazyPage(() => import('@/features/auth/otp/OtpRegistration')),
  pinConfirmation: lazyPage(() => import('@/features/auth/pin/PinConfirmation')),
  pinOTP: lazyPage(() => import('@/features/auth/otp/PinOtp')),
  pinRegistration: lazyPage(() => import('@/features/auth/pin/PinRegistration')),
  pinVerifySuccess: lazyPage(() => import('@/features/auth/pin/PinVerifySuccess')),
  recomendationPin: lazyPage(() => import('@/features/auth/pin/RecomendationPin')),
  Register: lazyPage(() => import('@/features/auth/registration/Register')),
  signupVideoScreen: lazyPage(() => import('@/features/auth/videos/SignupVideoScreen')),
  staticPage: lazyPage(() => import('@/features/auth/registration/StaticPage')),
  Verification: lazyPage(() => import('@/features/auth/Verification')),
  verifySuccess: lazyPage(() => import('@/features/auth/otp/VerifySuccess')),
  videoOnboarding: lazyPage(() => import('@/features/auth/videos/VideoOnboarding')),
  OtpAddBankAccount: lazyPage(() => import('@/features/auth/otp/OtpAddBankAccount')),
};

type SignedInRoute = Exclude<RouteName, keyof typeof signInScreens>;

const signedInScreen = (name: SignedInRoute) => {
  const pick = (file?: { screens: Record<SignedInRoute, ComponentType> }) => file?.screens[name];
  return lazyPage(
    async () => ({ default: pick(await loadSignedIn())! }),
    () => pick(loadedSignedIn()),
  );
};

const isSignedInRoute = (name: RouteName): name is SignedInRoute => !(name in signInScreens);

export const screens = {
  ...signInScreens,
  ...Object.fromEntries(ROUTES.filter(isSignedInRoute).map((name) => [name, signedInScreen(name)])),
} as Record<RouteName, ReturnType<typeof lazyPage>>;
