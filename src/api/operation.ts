/** What one backend operation is: its address, where each argument goes, and (for the compiler only) its signature. */
export interface Operation<Call extends AnyCall = AnyCall> {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** Placeholders in braces are path parameters, by their wire names. */
  path: string;
  /** One entry per argument of the call, in its order. */
  parameters: readonly Parameter[];
  isUnrepeatable?: boolean;
  /** Of a removal: in answer to another send these say that an earlier one has done it, and only its answer was lost. */
  goneStatuses?: readonly number[];
  /** Never set: carries the signature from the table to the client. */
  call?: Call;
}

export interface Parameter {
  /** The name on the wire; for a JSON body, the argument's name. */
  name: string;
  in: 'path' | 'query' | 'body' | 'form';
  required: boolean;
}

export type AnyCall = (...args: any[]) => unknown;

/** Wire names as many as the call has arguments; the optional ones end in "?". */
type WireNames<Args extends readonly unknown[]> = number extends Args['length']
  ? string[]
  : Args extends readonly []
    ? []
    : Args extends readonly [unknown, ...infer Rest]
      ? [string, ...WireNames<Rest>]
      : Args extends readonly [unknown?, ...infer Rest]
        ? [`${string}?`, ...WireNames<Rest>]
        : never;

const define =
  (method: Operation['method'], rest: 'query' | 'form' = 'query', goneStatuses?: readonly number[]) =>
  /**
   * `Call` gives the arguments and the reply's body, e.g.
   * `get<(spotId: number, page?: number) => Paged<Review>>('/api/private/spots/{spot_id}/reviews', 'spot_id', 'page?')`.
   * A JSON body is written `body:` and the argument's name.
   */
  <Call extends AnyCall>(path: string, ...names: WireNames<Parameters<Call>>): Operation<Call> => ({
    method,
    path,
    goneStatuses,
    parameters: (names as string[]).map((text) => {
      const isBody = text.startsWith('body:');
      const name = text.replace(/^body:/, '').replace(/\?$/, '');
      return {
        name,
        in: isBody ? 'body' : path.includes(`{${name}}`) ? 'path' : rest,
        required: !text.endsWith('?'),
      };
    }),
  });

export const get = define('GET');
export const post = define('POST');
export const put = define('PUT');
export const del = define('DELETE', 'query', [404]);
/** A multipart upload: every argument that is not in the path is a field of the form. */
export const postForm = define('POST', 'form');
export const putForm = define('PUT', 'form');

/**
 * For an operation that would make or spend something twice. A network error may have met only its answer, so it is not
 * sent again by itself: the user is told, and decides.
 */
export const unrepeatable = <Call extends AnyCall>(operation: Operation<Call>): Operation<Call> => ({
  ...operation,
  isUnrepeatable: true,
});

/** For an operation that takes something away although it is no DELETE. */
export const removes = <Call extends AnyCall>(operation: Operation<Call>): Operation<Call> => ({
  ...operation,
  goneStatuses: [404],
});

/** Where a removal also ends the user's own access, a resend may be forbidden instead of finding nothing. */
export const endedAccess = { goneStatuses: [403, 404] } as const;

/** For an operation that always does so. A call that does by its arguments gets `endedAccess` as its settings. */
export const endsAccess = <Call extends AnyCall>(operation: Operation<Call>): Operation<Call> => ({
  ...operation,
  ...endedAccess,
});
