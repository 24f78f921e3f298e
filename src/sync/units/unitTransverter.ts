export const unitTransverter = {
  fahrenheitToCelsius: (degrees: number): number => (degrees - 32) / 1.8,
  celsiusToFahrenheit: (degrees: number): number => 1.8 * degrees + 32,
};
