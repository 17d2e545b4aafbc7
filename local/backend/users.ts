/*
 * Answers requests about accounts: reading, editing, blocking, reporting and deleting them.
 * Changes are written straight into the caller's `user`, and the caller gets the full record back
 * through `ownRecord`, while others get only fields picked by name. The `welcomed` list links
 * three places: it decides on the newcomers' notice, grows when that is switched off, and loses an
 * account's id on deletion.
 */
import { userOperations } from '@/api/operations/user';
import { byDistance } from '../data/geo';
import { REGIONS } from '../data/regions';
import { keepUpload } from '../pictures/uploads';
import { section } from '../store';
import { deleteEverythingOf, onAccountDeleted } from './deletion';
import { type Caller, found, group, refuse } from './handlers';
import { block, cut, dropFollowers, relations, relationTo } from './relations';
import { tellStaff } from './reports';
import { type Account, findUser, state, userOf } from './state';
import { forgetSwipes } from './swipes';

/** Accounts that know of the editors' first message: the home screen tells newcomers that it waits. */
const welcomed = section('welcomed', () => ({ ids: state.users.map(({ id }) => id) }));

// Without this the id would outlive the account.
onAccountDeleted((user) => (welcomed.ids = welcomed.ids.filter((id) => id !== user.id)));

/**
 * Works on a copy: the stored `image_uri` stays as it is, and only the reply carries what
 * `picture` makes of it.
 */
const ownRecord = ({ user, picture }: Caller) => ({ ...user, image_uri: picture(user.image_uri) });

/** Leaves out what the form didn't name. */
const given = (fields: Partial<Account>) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

/**
 * Decoding base64 in Node skips bad characters instead of throwing, so it is `keepUpload` that
 * turns content down, by returning nothing.
 */
function keepPhoto(base64: string) {
  const content = Buffer.from(base64, 'base64');
  return keepUpload(content) ?? refuse(400, 'invalid_image', 'Not a picture');
}

const PRIVATE = 3;

export const users = group(userOperations, {
  blockUser: ({ user }, id) => block(user, id),
  unblockUser: ({ user }, id) => cut(relations.blocks, user.id, id),

  deleteAccount({ user }, { comment }) {
    // The parting comment goes out while the account's data still stands.
    tellStaff(user, { left_because: comment });
    deleteEverythingOf(user);
  },

  fetchUserInfo({ user: me, picture }, id, authId, webId) {
    const user = found(
      findUser((one) => one.id === id || one.auth_id === authId || one.web_id === webId),
      'User',
    );
    // Listed one by one, so that a field added to `Account` doesn't reach others by itself.
    return {
      id: user.id,
      auth_id: user.auth_id,
      external_id: user.external_id,
      share_type: user.share_type,
      display_name: user.display_name,
      ig_account_name: user.ig_account_name,
      twitter_account_name: user.twitter_account_name,
      tiktok_account_name: user.tiktok_account_name,
      user_thumbnail: picture(user.image_uri),
      ...relationTo(me, user.id),
    };
  },

  fetchUserPageStatus({ picture }, id) {
    const user = userOf(id);
    return { display_name: user.display_name, user_thumbnail: picture(user.image_uri) };
  },

  // The list starts with all accounts of the first start, so only those made later see
  // `sp_notification` as true, until `offSpNotification` adds them.
  getNewOfficialized: ({ user }) => ({
    new_officialized: false,
    new_officialized_item: null,
    sp_notification: !welcomed.ids.includes(user.id),
  }),
  offNewOfficialized: () => undefined,
  // A repeated call adds the id again. That does no harm: the lookup needs one, and the deletion
  // hook filters out all of them.
  offSpNotification: ({ user }) => void welcomed.ids.push(user.id),

  getUser: (caller, id) =>
    id === 'me' || id === caller.user.id ? ownRecord(caller) : refuse(403, 'forbidden', 'Ask for "me"'),

  /** Ends the first run: the account's home is the region of its first position. Each further device asks too. */
  initializeUser(caller, { latitude, longitude }) {
    const { user } = caller;
    // Compared with undefined, since 0 is a valid coordinate. If either value is missing, the
    // position doesn't count and the region falls back to 1.
    const isPlaced = latitude !== undefined && longitude !== undefined;
    user.registerd_property = true;
    // Set only while empty, so a second device asking from elsewhere doesn't move the home.
    // `toSorted` leaves the shared `REGIONS` in order.
    user.current_region_id ??= isPlaced ? REGIONS.toSorted(byDistance({ latitude, longitude }))[0]!.id : 1;
    return ownRecord(caller);
  },

  registerDeviceToken: () => undefined,

  reportUser: ({ user }, id, report) => tellStaff(user, { reported: id, ...report }),

  // Clears the likes but leaves visits and reviews in the evaluations. The swipe record must go
  // too, or the deck would keep leaving out the same spots.
  resetSpotEvaluates({ user }) {
    for (const evaluation of state.evaluations) if (evaluation.user_id === user.id) evaluation.like_type = null;
    forgetSwipes(user.id);
  },

  updateUser(
    caller,
    _id,
    display_name,
    ig_account_name,
    twitter_account_name,
    tiktok_account_name,
    sex,
    current_region_id,
    segment,
    registerd_property,
    imageData,
    _imageType,
    removeImage,
    share_type,
    defaultAvatarId,
    is_profile_edited,
  ) {
    const avatar = defaultAvatarId ? `avatars/${defaultAvatarId}.svg` : undefined;
    // A new photo beats a chosen avatar, and that beats removal; avatar 3 becomes `avatars/3.svg`.
    // With none of them the value is undefined and the old picture stays. A refused photo ends the
    // request here, before anything has changed.
    const image_uri = imageData ? keepPhoto(imageData) : (avatar ?? (removeImage ? '' : undefined));
    if (share_type === PRIVATE) dropFollowers(caller.user);
    // `given` drops only undefined values, so a null in the form does overwrite the field.
    Object.assign(
      caller.user,
      given({
        display_name,
        ig_account_name,
        twitter_account_name,
        tiktok_account_name,
        sex,
        current_region_id,
        segment,
        registerd_property,
        share_type,
        is_profile_edited,
        image_uri,
      }),
    );
    return ownRecord(caller);
  },
});
