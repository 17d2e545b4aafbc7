import { create } from '@/api/client';
import { convertDmRoomInfos } from '@/store/dmRoomInfos/records';
import { loadPage } from '@/store/loadPage';
import type { MessageContent } from '@/store/messages/records';
import { sendToPartner } from '@/store/messages/thunks';
import { joinRequests } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { actions, partners, TICKS } from '@/store/ui/sendDmModal/slice';

export const search = (page: number, user_name: string) =>
  loadPage(partners, page, (page) => create().DmRoom.searchDmRooms({ page, user_name }).then(convertDmRoomInfos));

/**
 * Finds the ticked partners' rooms one after the other, and tells whether all have got the messages. Who has is unticked,
 * so that another press sends nothing twice. One who can't be written to any more keeps no other waiting.
 */
export const sendToSelected =
  (contents: readonly MessageContent[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { entities, ui } = getState();
    const areSameTicks = joinRequests(TICKS);
    const served: (Promise<boolean> | undefined)[] = [];
    for (const id of ui.sendDmModal.selectedIds) {
      const partner = entities.dmRoomInfos[id];
      const sending =
        partner && (await dispatch(sendToPartner({ id: partner.userId, authId: partner.userAuthId }, contents)));
      served.push(sending?.stored);
      // The others would only wait as long for the same.
      if (!sending) break;
      sending.stored.then((isStored) => isStored && areSameTicks() && dispatch(actions.deselectUser(id)));
    }
    return (await Promise.all(served)).every(Boolean);
  };
