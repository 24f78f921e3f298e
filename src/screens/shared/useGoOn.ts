import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { ParamsOf, Route } from '@/app/navigation/routes';
import type { AppDispatch } from '@/app/store/types/RootState';

/**
 * Does what a page waited for to do, unless it was left meanwhile. What lies over all pages leaves none: a card, the
 * loading layer, a question of the phone, another app.
 */
export function useWhenInFront(): (act: () => void) => void {
  const navigation = useNavigation();
  // A page of the settings' list comes and goes without a change of the route.
  const isDrawn = useRef(false);
  useEffect(() => {
    isDrawn.current = true;
    return () => {
      isDrawn.current = false;
    };
  }, []);
  return (act) => {
    if (isDrawn.current && navigation.isFocused()) act();
  };
}

export type GoOn = <Name extends Route>(route: Name, params?: ParamsOf<Name>) => void;

/** Opens the next page, unless this one was left while it waited for something. */
export function useGoOn(): GoOn {
  const dispatch = useDispatch<AppDispatch>();
  const whenInFront = useWhenInFront();
  return (route, params) => whenInFront(() => dispatch(navigateAction(route, { params })));
}
