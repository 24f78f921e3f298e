// Agreed names without a caller here.
/** The bands' names. */
export const PEMRA = 'Pemra4';
export const PEMRAHR = 'Pemra4hr';

/** The Corvik3 ships with so many faces; those that people made are counted on from there. */
export const ck3FaceNum = 30;
