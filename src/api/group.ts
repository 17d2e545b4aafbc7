import axios, { type AxiosInstance, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import type { Configuration } from '@/api/configuration';
import type { Operation } from '@/api/operation';
import { buildRequest, createRequestFunction, type BuiltRequest } from '@/api/request';

/** Where groups without a configuration send their requests. */
export const BASE_PATH = 'http://127.0.0.1:3000';

export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' };

/** Operations with servers of their own, as "ConstantApi.fetchRegions"; there are none. */
const operationServerMap: Record<string, { url: string }[] | undefined> = {};

export class BaseAPI {
  constructor(
    protected configuration?: Configuration,
    protected basePath = BASE_PATH,
    protected httpClient: AxiosInstance = axios,
  ) {
    this.basePath = configuration?.basePath ?? basePath;
  }
}

type Operations = Record<string, Operation>;
type CallOf<Entry> = Entry extends Operation<infer Call> ? Call : never;
type Reply<Entry> = AxiosResponse<ReturnType<CallOf<Entry>>>;

/** The operations of a table as functions: their own arguments, then settings for this call alone. */
type Layer<Table, Results extends Record<keyof Table, unknown>> = {
  [Name in keyof Table]: (
    ...args: [...Parameters<CallOf<Table[Name]>>, options?: AxiosRequestConfig]
  ) => Promise<Results[Name]>;
};
type Requests<Table> = Layer<Table, Record<keyof Table, BuiltRequest>>;
type Senders<Table> = Layer<
  Table,
  { [Name in keyof Table]: (httpClient?: AxiosInstance, basePath?: string) => Promise<Reply<Table[Name]>> }
>;
type Client<Table> = Layer<Table, { [Name in keyof Table]: Reply<Table[Name]> }>;

/**
 * The four layers of an operation group, each with one function per operation. They give the built request, a function
 * that sends it, or the reply; the class is the last of them with its settings inside.
 */
export function operationGroup<Table extends Operations>(className: string, operations: Table) {
  type Run = (name: string, args: unknown[]) => Promise<unknown>;

  const build =
    (configuration?: Configuration): Run =>
    (name, args) =>
      buildRequest(name, operations[name]!, args, configuration);

  const prepare = (configuration?: Configuration) => async (name: string, args: unknown[]) => {
    const request = await buildRequest(name, operations[name]!, args, configuration);
    const server = operationServerMap[`${className}.${name}`]?.[configuration?.serverIndex ?? 0];
    const send = createRequestFunction(request, axios, BASE_PATH, configuration);
    return (httpClient?: AxiosInstance, basePath?: string) => send(httpClient, server?.url ?? basePath);
  };

  const send =
    (configuration?: Configuration, basePath?: string, httpClient?: AxiosInstance): Run =>
    async (name, args) =>
      (await prepare(configuration)(name, args))(httpClient, basePath);

  const layer = (run: Run): unknown =>
    Object.fromEntries(Object.keys(operations).map((name) => [name, (...args: unknown[]) => run(name, args)]));

  class Group extends BaseAPI {}
  for (const name of Object.keys(operations)) {
    Object.assign(Group.prototype, {
      [name](this: Group, ...args: unknown[]) {
        return send(this.configuration, this.basePath, this.httpClient)(name, args);
      },
    });
  }

  return [
    (configuration?: Configuration) => layer(build(configuration)) as Requests<Table>,
    (configuration?: Configuration) => layer(prepare(configuration)) as Senders<Table>,
    (...settings: ConstructorParameters<typeof BaseAPI>) => layer(send(...settings)) as Client<Table>,
    Group as unknown as new (...settings: ConstructorParameters<typeof BaseAPI>) => BaseAPI & Client<Table>,
  ] as const;
}
