import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useState } from 'react';

import { UnsavedChanges } from './UnsavedChanges';

/** The entries of the window around a component. */
export const WindowEntries = createContext<UnsavedChanges | null>(null);

const ofScreens = new WeakMap<object, UnsavedChanges>();

function ofScreen(navigation: object): UnsavedChanges {
  const known = ofScreens.get(navigation);
  if (known) return known;
  const made = new UnsavedChanges();
  ofScreens.set(navigation, made);
  return made;
}

/** What the user has entered in the window, or else the screen, that holds the component. */
export function useUnsavedChanges(): UnsavedChanges {
  const inWindow = useContext(WindowEntries);
  const navigation = useContext(NavigationContext);
  const [own] = useState(() => new UnsavedChanges());
  return inWindow ?? (navigation ? ofScreen(navigation) : own);
}
