/*
 * Stores the language that the app sets; there is no getter.
 */
import { protocolOf, takes } from '../Protocol';

export const protocol = protocolOf('LanguageProtocolModule', { setLanguage: takes('language') });
