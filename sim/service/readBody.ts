/*
 * Checks a request's JSON against a shape, which gives each expected field a type guard, and
 * derives the type of the result from those guards. Guards can be wrapped in one another, and a
 * list has its entries checked by the same function as the body itself. Fields that the shape
 * doesn't name pass unchecked and stay in the result.
 */
import type { Context } from 'hono';
import { refusal } from './Site';

type Check<T> = (value: unknown) => value is T;
type Checked<Shape> = { [Name in keyof Shape]: Shape[Name] extends Check<infer T> ? T : never };

export const text = (value: unknown): value is string => typeof value === 'string';
/**
 * Converts nothing, so the text "5" fails, as do NaN and the infinities.
 */
export const number = (value: unknown): value is number => Number.isFinite(value);
export const flag = (value: unknown): value is boolean => typeof value === 'boolean';

export const oneOf =
  <T extends string>(...allowed: T[]) =>
  (value: unknown): value is T =>
    allowed.includes(value as T);

export const optional =
  <T>(check: Check<T>) =>
  (value: unknown): value is T | undefined =>
    value === undefined || check(value);

export const listOf =
  <Shape extends Record<string, Check<unknown>>>(shape: Shape) =>
  (value: unknown): value is Checked<Shape>[] =>
    Array.isArray(value) && value.every((entry) => misfit(entry, shape) === undefined);

/** The name of the first field that isn't as the shape says. */
function misfit(value: unknown, shape: Record<string, Check<unknown>>): string | undefined {
  if (typeof value !== 'object' || value === null) return 'everything';
  const fields = value as Record<string, unknown>;
  return Object.keys(shape).find((name) => !shape[name]?.(fields[name]));
}

/** The request's JSON, when every field of the shape is as it says; otherwise the request ends with a 400. */
export async function readBody<Shape extends Record<string, Check<unknown>>>(
  context: Context,
  shape: Shape,
): Promise<Checked<Shape>> {
  // Broken JSON becomes undefined, which misfit calls "everything", so it ends in the same 400.
  const body: unknown = await context.req.json().catch(() => undefined);
  const wrong = misfit(body, shape);
  if (wrong) throw refusal(400, `Not as expected: ${wrong}`);
  return body as Checked<Shape>;
}
