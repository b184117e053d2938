import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { StartPicture } from '#/auth/StartPicture';

export const AuthPageStack = makeStack(
  {
    Home: lazyScreen(async () => (await import('#/auth/HomeScreen')).HomeScreen),
    Login: lazyScreen(async () => (await import('#/auth/LoginScreen')).LoginScreen),
    Signup: lazyScreen(async () => (await import('#/auth/SignupScreen')).SignupScreen),
    ForgotPassword: lazyScreen(
      async () => (await import('#/auth/ForgotPasswordScreen')).ForgotPasswordScreen,
    ),
  },
  // The start goes over into the welcome without a flash.
  StartPicture,
);
