import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Suspense, type ComponentType, type PropsWithChildren, type ReactNode } from 'react';

import { appNavigation } from '#/app/navigation/appNavigation';
import { createStack } from '#/app/navigation/createStack';
import { ScreenBoundary } from '#/app/navigation/ScreenBoundary';
import { WaitingScreen } from '#/app/navigation/WaitingScreen';
import type { RouteName, ScreenProps } from '#/ui/navigation/AppNavigation';

/** Route names and the screens that they show, in the order of registration: the first is where a stack opens. */
type Routes = { [Name in RouteName]?: ComponentType<ScreenProps<Name>> };

/** Gets the way back, unless the screen is the first one of its stack. */
type Waiting = ComponentType<PropsWithChildren<{ onBack?: () => void }>>;

type Id = string | number;
type NavigatorProps = { navigation: NavigationProp<ParamListBase>; route: { key: string; params?: object } };

/** Another rabbit or litter gets a screen of its own, and the way back leads to the one before. */
function recordOf({ params }: { params?: object }) {
  const { id, litterId, breeder }: { id?: Id; litterId?: Id; breeder?: { id?: Id } } = params ?? {};
  const record = id ?? litterId ?? breeder?.id;
  return record === undefined ? undefined : String(record);
}

function routeScreen(name: string, Screen: ComponentType<ScreenProps<RouteName>>, Waiting: Waiting) {
  return function RouteScreen({ navigation: navigator, route }: NavigatorProps) {
    const navigation = appNavigation(navigator, route.key);
    const params = route.params as ScreenProps<RouteName>['route']['params'];
    const isFirst = navigator.getState().routes[0]?.key === route.key;
    return (
      <Suspense fallback={<Waiting onBack={isFirst ? undefined : navigation.goBack} />}>
        <ScreenBoundary name={name} navigation={navigation}>
          <Screen navigation={navigation} route={{ params }} />
        </ScreenBoundary>
      </Suspense>
    );
  };
}

/** A stack navigator that tells the compiler which routes it has. */
type AppStack<Name> = (() => ReactNode) & { routes?: Name };
export type RoutesOf<Stack> = Stack extends AppStack<infer Name> ? Name : never;

/** A stack navigator of a table of routes. Screens draw their own headers; `Waiting` stands there until they are loaded. */
export function makeStack<Name extends RouteName>(
  routes: Pick<Required<Routes>, Name>,
  Waiting: Waiting = WaitingScreen,
): AppStack<Name> {
  const Stack = createStack<ParamListBase>();
  const screens = Object.entries(routes).map(([name, Screen]) => ({
    name,
    getId: recordOf,
    // The table pairs each name with a screen of that name's parameters; one loop can't say so in types.
    component: routeScreen(name, Screen as ComponentType<ScreenProps<RouteName>>, Waiting),
  }));
  return function AppStack() {
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {screens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
      </Stack.Navigator>
    );
  };
}
