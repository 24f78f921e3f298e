/** The versions of the database. The migration asks only for some; the last one is the present. */
export const SCHEMA_VERSION_51 = 0;
export const SCHEMA_VERSION_53 = 1;
export const SCHEMA_VERSION_62 = 2;
export const SCHEMA_VERSION_73 = 3;
export const SCHEMA_VERSION_74 = 9;
export const SCHEMA_VERSION_75 = 12;
export const SCHEMA_VERSION_76 = 15;
