import { StyleSheet } from 'react-native';

// An agreed name without a caller here.
/** Where children stand in the pages of the watch faces. */
export const STYLE = StyleSheet.create({
  vCenterRow: { flexDirection: 'row', alignItems: 'center' },
  vhCenter: { justifyContent: 'center', alignItems: 'center' },
  vCenter: { justifyContent: 'center' },
  hCenter: { alignItems: 'center' },
  fillFlex: { flex: 1, backgroundColor: '#FFFFFF' },
});
