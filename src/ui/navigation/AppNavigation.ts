import type { RootParamList } from '#/ui/navigation/RootParamList';

export type RouteName = keyof RootParamList;

type RouteArguments<Name extends RouteName> = undefined extends RootParamList[Name]
  ? [name: Name, params?: RootParamList[Name]]
  : [name: Name, params: RootParamList[Name]];

/** What a screen may do with the navigator that shows it. */
export type AppNavigation = {
  /** Opens a route, or returns to it when it is already open in the stack that registers it. */
  navigate<Name extends RouteName>(...route: RouteArguments<Name>): void;
  /** Puts a route in the place of the screen now on top. */
  replace<Name extends RouteName>(...route: RouteArguments<Name>): void;
  goBack(): void;
  canGoBack(): boolean;
  /** Leaves everything behind: the whole app shows this one root route. */
  resetTo(name: RouteName): void;
  /** Runs the listener each time the screen comes to the front. The returned function removes the listener. */
  onFocus(listener: () => void): () => void;
  /** The same for each time another screen covers it. */
  onBlur(listener: () => void): () => void;
  isFocused(): boolean;
};

export type ScreenProps<Name extends RouteName> = {
  navigation: AppNavigation;
  route: { params: RootParamList[Name] };
};
