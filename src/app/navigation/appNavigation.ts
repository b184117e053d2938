import {
  CommonActions,
  StackActions,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';

import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { skipLeaveGuard } from '#/ui/navigation/skipLeaveGuard';

type RawNavigation = NavigationProp<ParamListBase>;

const wrapped = new WeakMap<object, AppNavigation>();

function rootOf(navigation: RawNavigation): RawNavigation {
  const parent = navigation.getParent();
  return parent ? rootOf(parent) : navigation;
}

/** The navigator's object as screens see it; the same object for the same navigator, so effects may depend on it. */
export function appNavigation(navigation: RawNavigation, routeKey: string): AppNavigation {
  const known = wrapped.get(navigation);
  if (known) return known;
  const made: AppNavigation = {
    // Without `pop` the library would push a second copy of a screen that is already open.
    navigate: (name, params?) =>
      navigation.dispatch(skipLeaveGuard(CommonActions.navigate(name, params, { pop: true }))),
    replace: (name, params?) => navigation.dispatch(skipLeaveGuard(StackActions.replace(name, params))),
    goBack: () => {
      if (navigation.isFocused()) {
        if (navigation.canGoBack()) navigation.dispatch(skipLeaveGuard(CommonActions.goBack()));
        return;
      }
      // A form whose answer comes late closes itself, not what the user has opened since.
      const { key: target, routes } = navigation.getState();
      if (routes.some(({ key }) => key === routeKey))
        navigation.dispatch(skipLeaveGuard({ ...StackActions.pop(), target }));
    },
    canGoBack: () => navigation.canGoBack(),
    resetTo: (name) =>
      rootOf(navigation).dispatch(skipLeaveGuard(CommonActions.reset({ index: 0, routes: [{ name }] }))),
    onFocus: (listener) => navigation.addListener('focus', listener),
    onBlur: (listener) => navigation.addListener('blur', listener),
    isFocused: () => navigation.isFocused(),
  };
  wrapped.set(navigation, made);
  return made;
}
