let told = new Map<unknown, unknown>();

/**
 * What the linked device told or took since it came, by whatever names it. All else may have been changed meanwhile, from
 * another phone or by the device's own buttons.
 */
export const toldOverThisLink = (): Map<unknown, unknown> => told;

/** A device has come or left: nothing is known of it any more. */
export const beginLink = (): void => void (told = new Map());
