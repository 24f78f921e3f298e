import type { ActionCreatorWithPayload, ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { isDeclared } from './actions/declare';

type Change<Payload> = { payload: Payload };
type Builder<State> = Pick<ActionReducerMapBuilder<State>, 'addCase'>;

/** Computed at the first use and kept: start values that come from the clock stay those of the app's start. */
export function once<T>(compute: () => T): () => T {
  let value: { of: T } | undefined;
  return () => (value ??= { of: compute() }).of;
}

/** The ways in which an action changes one field of a slice. */
export function handlersOf<State extends object>(start: () => State) {
  type Field = keyof State;
  const at = (state: Draft<State>) => state as State;

  return {
    replace:
      <Name extends Field>(field: Name) =>
      (state: Draft<State>, { payload }: Change<State[Name]>): void => {
        at(state)[field] = payload;
      },

    /** One level deep: a record within the field is replaced whole. */
    merge:
      <Name extends Field>(field: Name) =>
      (state: Draft<State>, { payload }: Change<Partial<State[Name]>>): void => {
        Object.assign(at(state)[field] as object, payload);
      },

    reset:
      <Name extends Field>(field: Name) =>
      (state: Draft<State>): void => {
        at(state)[field] = start()[field];
      },

    count:
      <Name extends Field>(field: Name) =>
      (state: Draft<State>, { payload }: Change<number>): void => {
        // An operation that began before a sign-out ends after the counter went back to 0.
        const counted = Math.max(0, (at(state)[field] as number) + payload);
        at(state)[field] = counted as State[Name];
      },
  };
}

/** Appends to a list and merges into a record; the action's `_REPLACE` twin, where there is one, replaces the field. */
export function createRMergeReducer<State extends object, Name extends keyof State>(
  builder: Builder<State>,
  field: Name,
  action: ActionCreatorWithPayload<never> | { type: string },
): void {
  builder.addCase(action.type, (state, change) => {
    const { payload } = change as unknown as Change<unknown>;
    const fields = state as State;
    const value: unknown = fields[field];
    if (Array.isArray(value)) fields[field] = value.concat(payload) as State[Name];
    else Object.assign(value as object, payload);
  });
  const twin = `${action.type}_REPLACE`;
  if (isDeclared(twin))
    builder.addCase(twin, (state, change) => {
      (state as State)[field] = (change as unknown as Change<State[Name]>).payload;
    });
}
