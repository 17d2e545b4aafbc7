import type { UnknownAction } from '@reduxjs/toolkit';
import { withRecords } from '@/store/entities/recordTable';
import { tableKeys, type EntitiesState, type Normalised, type TableName } from '@/store/entities/tables';
import type { PlanRecord } from '@/store/plan/records';

/** How many of a room's newest messages the live query of an open chat watches. */
export const MESSAGE_UNIT_LENGTH = 15;

export const initialState = () =>
  Object.fromEntries(Object.keys(tableKeys).map((table) => [table, {}])) as unknown as EntitiesState;

interface MessagesPayload {
  roomId: string;
  entities: Normalised<'messages'>['entities'];
  messages: string[];
}

const unique = <T>(keys: T[]) => [...new Set(keys)];

/** Only the railway's own list names its stations: a playlist that comes another way keeps them. */
const withKnownStations = (state: EntitiesState, { playlists = {} }: Normalised<'playlists'>['entities']) =>
  Object.fromEntries(
    Object.entries(playlists).map(([key, playlist]) => {
      const known = state.playlists[key]?.ruvan_stations_text;
      return [key, known && !playlist.ruvan_stations_text ? { ...playlist, ruvan_stations_text: known } : playlist];
    }),
  );

/** Merges the tables that a payload names; an incoming record replaces a stored one whole. */
function defaulBehavior(state: EntitiesState, { payload }: UnknownAction): EntitiesState {
  const entities = (payload as Partial<Normalised> | undefined)?.entities;
  if (!entities || Object.keys(entities).length === 0) return state;
  const changed = Object.entries(entities).map(([table, records]) => [
    table,
    withRecords<object>(
      state[table as TableName],
      table === 'playlists' ? withKnownStations(state, entities) : records,
    ),
  ]);
  return { ...state, ...Object.fromEntries(changed) };
}

/** A list of plans carries no day tabs, links or prices: those of a plan that was loaded in full stay. */
function mergePlans(state: EntitiesState, payload: Normalised<'plans'>): EntitiesState {
  const incoming = payload.entities.plans;
  if (!incoming) return state;
  const merged = Object.entries(incoming).map(([key, plan]): [string, PlanRecord] => {
    const stored = state.plans[key];
    return [key, stored ? { ...stored, ...plan } : { ...plan, dateItems: [], links: [], prices: [] }];
  });
  return { ...state, plans: withRecords(state.plans, Object.fromEntries(merged)) };
}

function changeMessages(
  state: EntitiesState,
  { roomId, entities }: Pick<MessagesPayload, 'roomId' | 'entities'>,
  change: (keys: string[], messages: EntitiesState['messages']) => string[],
): EntitiesState {
  const messages = entities.messages ? withRecords(state.messages, entities.messages) : state.messages;
  // A live result can arrive just after a logout has emptied the rooms: such a room starts with an empty list.
  const room = state.directMessageRooms[roomId];
  const changed = { ...room, messages: change(room?.messages ?? [], messages) } as typeof room & object;
  return { ...state, messages, directMessageRooms: { ...state.directMessageRooms, [roomId]: changed } };
}

const prepend = (incoming: string[]) => (keys: string[], messages: EntitiesState['messages']) => {
  const all = unique([...incoming, ...keys]);
  const timeOf = (key: string) => messages[key]?.createdAt ?? 0;
  const newest = all.slice(0, MESSAGE_UNIT_LENGTH).sort((a, b) => timeOf(b) - timeOf(a));
  return [...newest, ...all.slice(MESSAGE_UNIT_LENGTH)];
};

type Rule = (state: EntitiesState, payload: never) => EntitiesState;

/** The actions whose records are not simply merged. */
const rules: Record<string, Rule> = {
  'Plan/mypilvo/setRecords': mergePlans,
  'Plan/mypilvo/addRecords': mergePlans,
  'zudorovoriz/plans/setRecords': mergePlans,
  'zendra/plans/setRecords': mergePlans,
  'DirectMessageRooms/Messages/appendMessages': (state, payload: MessagesPayload) =>
    changeMessages(state, payload, (keys) => unique([...keys, ...payload.messages])),
  'DirectMessageRooms/Messages/prependMessages': (state, payload: MessagesPayload) =>
    changeMessages(state, payload, prepend(payload.messages)),
  'DirectMessageRooms/Messages/setMessages': (state, payload: MessagesPayload) =>
    changeMessages(state, payload, () => payload.messages),
  'DirectMessageRooms/Messages/removeMessages': (state, payload: { roomId: string; ids: string[] }) =>
    state.directMessageRooms[payload.roomId]
      ? changeMessages(state, { roomId: payload.roomId, entities: {} }, (keys) =>
          keys.filter((key) => !payload.ids.includes(key)),
        )
      : state,
  'MySpot/clearRecord': (state, igspotId: number) => ({
    ...state,
    igEvaluates: withRecords(state.igEvaluates, { [igspotId]: undefined }),
  }),
  'Evaluates/clearRecord': (state, spotId: number) => ({
    ...state,
    evaluates: withRecords(state.evaluates, { [spotId]: undefined }),
  }),
};

export function entitiesReducer(state = initialState(), action: UnknownAction): EntitiesState {
  const rule = rules[action.type];
  return rule ? rule(state, action.payload as never) : defaulBehavior(state, action);
}
