/**
 * What the tour opens an area's screens with; ids are those of the local services' seed. Every route that needs
 * parameters must be listed. `null` stands for a sample until the route has a screen, and fails the tour from then on.
 */
export type Samples<Params> = {
  [Name in keyof Params as undefined extends Params[Name] ? never : Name]: Params[Name] | null;
} & { [Name in keyof Params as undefined extends Params[Name] ? Name : never]?: Params[Name] };
