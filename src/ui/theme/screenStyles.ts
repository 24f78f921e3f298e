import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started; every measure of the design comes from here. */
export const screenStyles = { width, height, center: height / 2, centerX: width / 2 };
