import type { AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios';
import type { Configuration } from '@/api/configuration';
import type { Operation, Parameter } from '@/api/operation';
import { sendRemoval } from '@/api/removals';
import { formValue } from '@/platform/formValue';

/** Only for parsing paths; it never reaches the wire. */
const DUMMY_BASE_URL = 'https://example.com';

/** An operation was called without an argument that it needs. */
class RequiredError extends Error {
  override name = 'RequiredError';
  constructor(
    public field: string,
    message?: string,
  ) {
    super(message);
  }
}

export interface BuiltRequest {
  /** Path and query, without scheme and host. */
  url: string;
  options: AxiosRequestConfig;
}

type Headers = Record<string, unknown>;

/** Turns the arguments of one call into its request; the last argument may be settings for this call alone. */
export async function buildRequest(
  operationName: string,
  operation: Operation,
  args: unknown[],
  configuration?: Configuration,
): Promise<BuiltRequest> {
  const given = operation.parameters.map((parameter, index) => ({ ...parameter, value: args[index] }));
  const perCall = args[given.length] as AxiosRequestConfig | undefined;
  for (const { name, required, value } of given) {
    if (required) assertParamExists(operationName, camelCase(name), value);
  }
  const present = (place: Parameter['in']) => given.filter(({ in: at, value }) => at === place && value !== undefined);

  const path = present('path').reduce(
    (text, { name, value }) => text.replace(`{${name}}`, () => encodeSegment(name, value)),
    operation.path,
  );
  const url = new URL(path, DUMMY_BASE_URL);
  setSearchParams(url, Object.fromEntries(present('query').map(({ name, value }) => [name, value])));

  const { method, isUnrepeatable, goneStatuses } = operation;
  const options: AxiosRequestConfig = {
    method,
    isUnrepeatable,
    goneStatuses,
    ...configuration?.baseOptions,
    ...perCall,
  };
  const headers: Headers = {};
  await setBearerAuthToObject(headers, configuration);
  const body = given.find((parameter) => parameter.in === 'body');
  const isForm = given.some((parameter) => parameter.in === 'form');
  if (body) headers['Content-Type'] = 'application/json';
  // axios adds the form's boundary to Content-Type.
  if (isForm) headers['Content-Type'] = 'multipart/form-data';
  options.headers = {
    ...headers,
    ...configuration?.baseOptions?.headers,
    ...perCall?.headers,
  } as typeof options.headers;

  if (body) options.data = serializeDataIfNeeded(body.value, options, configuration);
  if (isForm) {
    const form = new (configuration?.formDataCtor ?? FormData)();
    for (const { name, value } of present('form')) form.append(name, await formValue(value));
    options.data = form;
  }
  return { url: toPathString(url), options };
}

const camelCase = (name: string) => name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

/** Ids come from links and chats too, so none may lead to another path: "/" is escaped, but dots can't be. */
function encodeSegment(name: string, value: unknown): string {
  const text = String(value);
  if (text === '.' || text === '..') throw new Error(`"${text}" is no value for the path parameter ${name}`);
  return encodeURIComponent(text);
}

function assertParamExists(operationName: string, name: string, value: unknown): void {
  if (value === null || value === undefined) {
    throw new RequiredError(name, `Required parameter ${name} was null or undefined when calling ${operationName}.`);
  }
}

export async function setApiKeyToObject(target: Headers, name: string, configuration?: Configuration): Promise<void> {
  const key = configuration?.apiKey;
  if (key) target[name] = await (typeof key === 'function' ? key(name) : key);
}

export function setBasicAuthToObject(target: { auth?: unknown }, configuration?: Configuration): void {
  const { username, password } = configuration ?? {};
  if (username || password) target.auth = { username, password };
}

async function setBearerAuthToObject(target: Headers, configuration?: Configuration): Promise<void> {
  const token = configuration?.accessToken;
  if (token) target.Authorization = `Bearer ${await (typeof token === 'function' ? token() : token)}`;
}

export async function setOAuthToObject(
  target: Headers,
  name: string,
  scopes: string[],
  configuration?: Configuration,
): Promise<void> {
  const token = configuration?.accessToken;
  if (token) target.Authorization = `Bearer ${await (typeof token === 'function' ? token(name, scopes) : token)}`;
}

/** Adds the members of the objects to the address's query: lists repeat their key, nested members have dotted ones. */
function setSearchParams(url: URL, ...objects: unknown[]): void {
  const query = new URLSearchParams(url.search);
  setFlattenedQueryParams(query, objects);
  url.search = query.toString();
}

function setFlattenedQueryParams(query: URLSearchParams, value: unknown, key = ''): void {
  if (value === null || value === undefined) return;
  if (Array.isArray(value)) {
    for (const element of value) setFlattenedQueryParams(query, element, key);
  } else if (typeof value === 'object') {
    for (const [name, member] of Object.entries(value)) {
      setFlattenedQueryParams(query, member, key ? `${key}.${name}` : name);
    }
  } else {
    query.append(key, String(value));
  }
}

function serializeDataIfNeeded(value: unknown, options: AxiosRequestConfig, configuration?: Configuration) {
  const isJson = !configuration || configuration.isJsonMime(options.headers?.['Content-Type'] as string | undefined);
  return typeof value !== 'string' && isJson ? JSON.stringify(value ?? {}) : value || '';
}

function toPathString(url: URL): string {
  return url.pathname + url.search + url.hash;
}

/** Gives the function that sends a built request, unless told otherwise through the given client and base path. */
export function createRequestFunction(
  built: BuiltRequest,
  defaultClient: AxiosInstance,
  defaultBasePath: string,
  configuration?: Configuration,
) {
  const { url, options } = built;
  return <Reply>(httpClient = defaultClient, basePath = defaultBasePath): Promise<AxiosResponse<Reply>> => {
    const prefix = httpClient.defaults.baseURL ? '' : (configuration?.basePath ?? basePath);
    // The body is serialised already: axios would put quotes around a text.
    const transformRequest = (data: unknown) => data;
    const send = () => httpClient.request<Reply>({ transformRequest, ...options, url: prefix + url });
    return options.goneStatuses ? sendRemoval(built, send) : send();
  };
}
