import { alertOperations, type AlertOperations } from './alertState';

/** The operations of the app's one alert card, for function components. */
export const useAlert = (): AlertOperations => alertOperations;
