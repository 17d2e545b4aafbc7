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
 * Serves the ticked partners one after the other, and tells whether it has served all. Each is unticked then, so that
 * another press sends nothing twice. One who can't be written to any more keeps no other waiting.
 */
export const sendToSelected =
  (contents: readonly MessageContent[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { entities, ui } = getState();
    const areSameTicks = joinRequests(TICKS);
    let hasServedAll = true;
    for (const id of ui.sendDmModal.selectedIds) {
      const partner = entities.dmRoomInfos[id];
      const outcome =
        partner && (await dispatch(sendToPartner({ id: partner.userId, authId: partner.userAuthId }, contents)));
      // The others would only wait as long for the same.
      if (outcome === 'failed') return false;
      if (outcome !== 'sent') hasServedAll = false;
      else if (areSameTicks()) dispatch(actions.deselectUser(id));
    }
    return hasServedAll;
  };
