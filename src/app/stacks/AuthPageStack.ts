import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';

export const AuthPageStack = makeStack({
  Home: plainScreen('Home'),
  Login: plainScreen('Login'),
  Signup: plainScreen('Signup'),
  ForgotPassword: plainScreen('Forgot Password'),
});
