import { create } from '@/api/client';
import { convertDmRoomInfos } from '@/store/dmRoomInfos/records';
import { loadPage } from '@/store/loadPage';
import type { MessageContent } from '@/store/messages/records';
import { sendToPartner } from '@/store/messages/thunks';
import type { AppThunk } from '@/store/store';
import { actions, partners } from '@/store/ui/sendDmModal/slice';

export const search = (page: number, user_name: string) =>
  loadPage(partners, page, (page) => create().DmRoom.searchDmRooms({ page, user_name }).then(convertDmRoomInfos));

/**
 * Serves the ticked partners one after the other, and stops at the first without a room. Each is unticked once served,
 * so that another press sends nothing twice.
 */
export const sendToSelected =
  (contents: readonly MessageContent[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { entities, ui } = getState();
    for (const id of ui.sendDmModal.selectedIds) {
      const partner = entities.dmRoomInfos[id];
      const isSent =
        partner && (await dispatch(sendToPartner({ id: partner.userId, authId: partner.userAuthId }, contents)));
      if (!isSent) return false;
      dispatch(actions.deselectUser(id));
    }
    return true;
  };
