import { createContext, type PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The look of what lies behind an open menu. */
export const BackdropStyle = createContext<StyleProp<ViewStyle>>(undefined);

interface MenuProviderProps {
  backdropStyle?: StyleProp<ViewStyle>;
}

/** Gives the menus inside it their backdrop. */
export const MenuProvider = ({ backdropStyle, children }: PropsWithChildren<MenuProviderProps>) => (
  <BackdropStyle.Provider value={backdropStyle}>{children}</BackdropStyle.Provider>
);
