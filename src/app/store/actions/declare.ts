import { createAction } from '@reduxjs/toolkit';

const declared = new Set<string>();

/** A creator for one type of action. Each type is declared once; the payload may only be left out when it is unused. */
export function declare<Payload = void>(type: string) {
  if (declared.has(type)) throw new Error(`The action ${type} is declared twice`);
  declared.add(type);
  return createAction<Payload>(type);
}

export const isDeclared = (type: string): boolean => declared.has(type);
