interface Tree {
  [name: string]: Tree;
}

type Inside<Sub extends Tree> = keyof Sub extends never ? string : Paths<Sub>;

interface Path<Sub extends Tree> {
  /** The collection itself. */
  (id?: ''): string;
  /** What lies below one of its documents; where nothing does, the document. */
  (id: string): Inside<Sub>;
  $id: (id: string) => string;
}

type Paths<Scheme extends Tree> = { [Name in keyof Scheme]: Path<Scheme[Name]> };

/** Makes a builder of paths from the names of collections and of those below their documents. */
function firebaseScheme<Scheme extends Tree>(scheme: Scheme, prefix = ''): Inside<Scheme> {
  const names = Object.keys(scheme);
  if (names.length === 0) return prefix as Inside<Scheme>;
  const paths = names.map((name) => {
    const collection = prefix ? `${prefix}/${name}` : name;
    const $id = (id: string) => `${collection}/${id}`;
    const path = (id?: string) => (id ? firebaseScheme(scheme[name]!, $id(id)) : collection);
    return [name, Object.assign(path, { $id })];
  });
  return Object.fromEntries(paths);
}

/** Every path that the app uses in the document store. */
export const collections = firebaseScheme({
  directMessageRooms: { messages: {} },
  /** Below a user's authentication id: counters, one document for each partner or request. */
  userNotifications: { dmUnread: {}, followRequest: {} },
});

/** The id of a new room. It is the same whoever of the two makes it, so that they can't make one each. */
export const roomIdOf = (authIds: readonly string[]) => [...authIds].sort().join('_');
