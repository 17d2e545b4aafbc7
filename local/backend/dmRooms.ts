import { type DmRoomInfoReply, dmRoomOperations } from '@/api/operations/dmRoom';
import type { Text } from '../data/text';
import { isOpen, membersOf } from '../documents/rules';
import { documentsIn, findDocument, mergeDocument, removeDocuments, watchDocuments } from '../documents/store';
import type { Fields } from '../documents/values';
import { readForm, type Router } from '../http';
import { verifyToken } from '../identity/tokens';
import { keepUpload } from '../pictures/uploads';
import { onAccountDeleted } from './deletion';
import { summary } from './follows';
import { type Caller, group, pageOf, refuse } from './handlers';
import { counterOf, has, mayMessage, relations } from './relations';
import { type Account, accountOf, allUsers, userOf } from './state';

const ROOMS = 'directMessageRooms';
const PAGE_SIZE = 15;

/** In the words of the app's notices. */
const PHOTO: Text = {
  ja: '写真を送信しました。',
  en: 'Photo has been sent.',
  ko: '사진을 보냈어요.',
  'zh-CN': '发送了照片。',
  'zh-TW': '傳送了照片。',
};
const SPOT: Text = {
  ja: 'スポットを共有しました。',
  en: 'The spot has been shared.',
  ko: '장소를 공유했어요.',
  'zh-CN': '分享了地点。',
  'zh-TW': '分享了地點。',
};

/** The user's rooms, by the partner's authentication id. */
const roomsOf = ({ auth_id }: Account) =>
  new Map(
    documentsIn(ROOMS).flatMap(([path, { fields }]) => {
      const members = membersOf(fields);
      const partner = members.find((id) => id !== auth_id);
      return partner && members.includes(auth_id) ? [[partner, path.slice(ROOMS.length + 1)]] : [];
    }),
  );

const sentAt = (message: Fields | undefined) => message?.createdAt?.timestampValue ?? '';

const latestIn = (roomId: string) =>
  documentsIn(`${ROOMS}/${roomId}/messages`)
    .map(([, { fields }]) => fields)
    .filter(({ deleted }) => !deleted?.booleanValue)
    .toSorted((a, b) => sentAt(a).localeCompare(sentAt(b)))
    .at(-1);

/** Newest conversation first, and last those partners with whom there is none. */
function infosOf(caller: Caller, partners: Account[]): DmRoomInfoReply[] {
  const rooms = roomsOf(caller.user);
  const infos = partners.map((partner) => {
    const roomId = rooms.get(partner.auth_id);
    const latest = roomId ? latestIn(roomId) : undefined;
    const user = summary(caller, partner);
    return {
      room_id: roomId ?? null,
      user_id: partner.id,
      user_auth_id: partner.auth_id,
      user_thumbnail: user.user_thumbnail,
      user_external_id: partner.external_id,
      user_display_name: partner.display_name,
      user_is_ambassador: user.is_ambassador,
      latest_message: latest ? (latest.text?.stringValue ?? caller.say(latest.image ? PHOTO : SPOT)) : '',
      latest_message_at: sentAt(latest) || null,
    };
  });
  return infos.sort((a, b) => (b.latest_message_at ?? '').localeCompare(a.latest_message_at ?? ''));
}

const mutualsOf = ({ id: me }: Account) =>
  allUsers().filter(({ id }) => has(relations.follows, me, id) && has(relations.follows, id, me));

function partnersOf({ user }: Caller) {
  const rooms = roomsOf(user);
  return allUsers().filter((one) => rooms.has(one.auth_id) && mayMessage(user, one));
}

const conversationsOf = (caller: Caller) =>
  infosOf(caller, partnersOf(caller)).filter((info) => info.latest_message_at);

function checkMembers(roomId: unknown, ...users: Account[]) {
  const room = `${ROOMS}/${roomId}`;
  const members = membersOf(findDocument(room)?.fields);
  if (!users.every(({ auth_id }) => members.includes(auth_id))) refuse(403, 'forbidden', 'Not a member of this room');
  if (!isOpen(room)) refuse(403, 'forbidden', 'The members may not write to each other');
}

export const dmRooms = group(dmRoomOperations, {
  /** A mutual follower counts as a room, or the app would offer nobody a first conversation. */
  existsDmRooms: (caller) => ({
    has_rooms: partnersOf(caller).length > 0 || mutualsOf(caller.user).length > 0,
    has_messages: conversationsOf(caller).length > 0,
  }),

  fetchLatestDmRoomInfos: (caller, page) => pageOf(conversationsOf(caller), page, PAGE_SIZE),

  fetchNewDmRoomInfos: (caller, page) => pageOf(infosOf(caller, mutualsOf(caller.user)), page, PAGE_SIZE),

  fetchRoomInfo: (caller, memberId) => ({ item: infosOf(caller, [userOf(memberId)])[0]! }),

  /** There is no push service here to hand the notice to. */
  notifyNewMessageGroup: ({ user }, { room_id, target_user_id }) => checkMembers(room_id, user, userOf(target_user_id)),

  searchDmRooms(caller, { page, user_name = '' }) {
    const wanted = user_name.trim().toLowerCase();
    const fits = ({ display_name, external_id }: Account) =>
      `${display_name} ${external_id}`.toLowerCase().includes(wanted);
    return pageOf(infosOf(caller, mutualsOf(caller.user).filter(fits)), page, PAGE_SIZE);
  },
});

/** Like a review's photos these come past the app's client: without a language, with the bare token, and untyped. */
export function registerChatPhotos(router: Router) {
  router.on('POST', '/api/private/dm_rooms/upload_image', async (request) => {
    const claims = verifyToken(request.headers.get('authorization'));
    if (claims?.token_use !== 'id') return refuse(401, 'unauthorized', 'Sign in first');
    const form = await readForm(request);
    checkMembers(form.get('room_id'), accountOf(claims));
    const image = form.get('image');
    const content = image instanceof Blob ? Buffer.from(await image.arrayBuffer()) : Buffer.alloc(0);
    const uri = keepUpload(content);
    return uri ? Response.json({ uri }) : refuse(400, 'invalid_image', 'Not a picture');
  });
}

// For each stored message, not for its notice: that may be lost, or be sent twice.
watchDocuments((paths) => {
  for (const path of paths) {
    const room = /^(directMessageRooms\/[^/]+)\/messages\//.exec(path)?.[1];
    const message = findDocument(path);
    if (!room || !message || message.createTime !== message.updateTime) continue;
    const writer = message.fields.authId?.stringValue ?? '';
    for (const reader of membersOf(findDocument(room)?.fields).filter((id) => id !== writer)) {
      const counter = counterOf(reader, writer);
      mergeDocument(counter, { count: Number(findDocument(counter)?.fields.count?.integerValue ?? 0) + 1 });
    }
  }
});

onAccountDeleted((user) => {
  for (const [partner, roomId] of roomsOf(user)) {
    removeDocuments(`${ROOMS}/${roomId}`);
    removeDocuments(counterOf(partner, user.auth_id));
  }
});
