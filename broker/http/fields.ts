import { z } from 'zod';
import { Refusal } from '../refusal';
import type { Call } from './operations';

/** Not empty. */
export const text = z.string().min(1);
export const anyText = z.string();
export const oneOf = <const Values extends (string | number | boolean)[]>(...values: Values) =>
  z.literal(values);
/** An id or an account number, sent as a number or as text. Read as text. */
export const id = z.union([text, z.number()], 'expected an id').transform(String);
/** A number, or a numeric string, as in queries and multipart forms. */
export const numeric = z
  .union([z.number(), z.string().regex(/^-?(\d+(\.\d*)?|\.\d+)$/, 'expected a number')], 'expected a number')
  .transform(Number);
/** An amount as typed: digits, and at most two decimals. What has no digit counts as 0. */
export const typedAmount = anyText
  .regex(/^\d*(\.\d{0,2})?$/, 'expected an amount')
  .transform((typed) => Number(typed) || 0);
export const file = z.instanceof(File, { error: 'expected a file' });
/** A repeated query field, declared as `'level[]': repeated(text)`. */
export const repeated = <Item extends z.ZodType>(item: Item) =>
  z.preprocess((value) => (value === undefined ? [] : [value].flat()), z.array(item));

/** The request doesn't match its operation's fields: a bug in the app, not the user's mistake. */
export class InvalidRequest extends Refusal {}

export type Shape = Record<string, z.ZodType>;
/** Field by field, or a whole schema where fields depend on each other. */
type Schema = Shape | z.ZodType;
export type Parsed<Given> = Given extends z.ZodType
  ? z.output<Given>
  : Given extends Shape
    ? z.output<z.ZodObject<Given>>
    : never;

export const parse = <Given extends Schema>(schema: Given, values: object) => {
  const whole = schema instanceof z.ZodType ? schema : z.strictObject(schema as Shape);
  const result = whole.safeParse(values);
  if (result.success) return result.data as Parsed<Given>;
  const problems = result.error.issues.flatMap((issue) => {
    if (issue.code === 'unrecognized_keys')
      return issue.keys.map((key) => `"${[...issue.path, key].join('.')}" is not a field of this request`);
    const isMissing = issue.path.length === 1 && !Object.hasOwn(values, issue.path[0]!);
    return `"${issue.path.join('.')}" ${isMissing ? 'is missing' : `is wrong (${issue.message})`}`;
  });
  throw new InvalidRequest(`Invalid request: ${problems.join('; ')}.`);
};

/** The body is `json` or a multipart `form`. What isn't declared has to be empty. */
interface Declaration {
  query?: Schema;
  json?: Schema;
  form?: Schema;
}

interface Input<Declared extends Declaration> {
  query: Parsed<Declared['query']>;
  body: Parsed<Declared['json']> | Parsed<Declared['form']>;
}

/** An empty query field counts as not given. */
const withoutEmpty = (query: object) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => value !== ''));

const declared = new WeakSet<object>();

/** Declares an operation's fields. The handler gets them checked and typed, as `query` and `body`. */
export const accepts = <Declared extends Declaration, Context extends Call>(
  { query = {}, json, form }: Declared,
  handle: (call: NoInfer<Context & Input<Declared>>) => unknown,
) => {
  const operation = (call: Context) => {
    const type = call.headers['content-type'] ?? '';
    const expected = form ? 'multipart/form-data' : json && 'application/json';
    if (expected && !type.startsWith(expected))
      throw new InvalidRequest(`Invalid request: the body has to be ${expected}.`);
    const input = {
      query: parse(query, withoutEmpty(call.raw.query)),
      body: parse(json ?? form ?? {}, call.raw.body),
    };
    return handle({ ...call, ...(input as Input<Declared>) });
  };
  declared.add(operation);
  return operation;
};

/** An operation that declares no fields accepts none. */
export const strict = <Context extends Call>(operation: (call: Context) => unknown) =>
  declared.has(operation) ? operation : accepts<Declaration, Context>({}, operation);
