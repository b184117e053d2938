import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useState } from 'react';

import { TypedEntries } from './TypedEntries';

/** The entries of the window around a component. */
export const WindowEntries = createContext<TypedEntries | null>(null);

const ofScreens = new WeakMap<object, TypedEntries>();

function ofScreen(navigation: object): TypedEntries {
  const known = ofScreens.get(navigation);
  if (known) return known;
  const made = new TypedEntries();
  ofScreens.set(navigation, made);
  return made;
}

/** What the user has entered in the window, or else the screen, that holds the component. */
export function useTypedEntries(): TypedEntries {
  const inWindow = useContext(WindowEntries);
  const navigation = useContext(NavigationContext);
  const [own] = useState(() => new TypedEntries());
  return inWindow ?? (navigation ? ofScreen(navigation) : own);
}
