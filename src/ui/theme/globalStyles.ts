/*
 * Shared styles for whole pages: containers that fill their parent and stretch their children, and
 * a centred container and text for tests.
 */
import { StyleSheet } from 'react-native';
import { themes } from './themes';

const full = { flex: 1, alignItems: 'stretch' } as const;

export const globalStyles = StyleSheet.create({
  fullContainer: { ...full, backgroundColor: '#FFFFFF' },
  container: { ...full, backgroundColor: themes.color.pageBackgroundColor },
  testContainer: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
  },
  testText: { fontSize: 20, textAlign: 'center', margin: 10 },
});
