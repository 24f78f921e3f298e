import { StyleSheet } from 'react-native';

/** Where children stand in the pages of the watch faces. */
export const STYLE = StyleSheet.create({
  vCenterRow: { flexDirection: 'row', alignItems: 'center' },
  vhCenter: { justifyContent: 'center', alignItems: 'center' },
  vCenter: { justifyContent: 'center' },
  hCenter: { alignItems: 'center' },
  fillFlex: { flex: 1, backgroundColor: '#FFFFFF' },
});
