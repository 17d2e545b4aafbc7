import type { AxiosResponse } from 'axios';
import { create } from '@/api/client';
import type { NoticeList } from '@/api/operations/notice';
import { convertEach, numberOf, recordOf, withId } from '@/api/replies';
import { actions, ActionTypes } from '@/store/notices/slice';
import { beginRequest, sameSession, voidRequests } from '@/store/requests';
import type { AppDispatch } from '@/store/store';
import { AlertHelper } from '@/utils/AlertHelper';

const { FETCH_EVERYONE_NOTICES: EVERYONE, FETCH_PERSONAL_NOTICES: PERSONAL } = ActionTypes;

/** Loads and marks notices for a screen, which keeps one of these as long as it lives. */
export class NoticeAction {
  constructor(private dispatch: AppDispatch) {}

  fetchEveryoneNotices = (silent = false) =>
    this.load(actions.fetchEveryoneNotices, () => create().Notice.fetchEveryoneNotices(1), silent);

  fetchPersonalNotices = (silent = false) =>
    this.load(actions.fetchPersonalNotices, () => create().Notice.fetchPersonalNotices(1), silent);

  readNotice = (noticeId: number) =>
    this.mark([EVERYONE, PERSONAL], async () => {
      const counts = recordOf((await create().Notice.readNotice(noticeId)).data);
      return actions.readNotice({
        noticeId,
        everyoneNoticesUnreadCount: numberOf(counts.everyone_unread_count) ?? 0,
        personalNoticesUnreadCount: numberOf(counts.personal_unread_count) ?? 0,
      });
    });

  readAllEveryoneNotices = () =>
    this.mark([EVERYONE], async () => {
      await create().Notice.readAllEveryoneNotices();
      return actions.readAllEveryoneNotices();
    });

  readAllPersonalNotices = () =>
    this.mark([PERSONAL], async () => {
      await create().Notice.readAllPersonalNotices();
      return actions.readAllPersonalNotices();
    });

  private async load(
    store: typeof actions.fetchEveryoneNotices | typeof actions.fetchPersonalNotices,
    request: () => Promise<AxiosResponse<NoticeList>>,
    silent: boolean,
  ) {
    const isCurrent = beginRequest(store.type);
    try {
      const { items, unread_count } = recordOf((await request()).data);
      const loaded = { notices: convertEach(items, withId), unread_count: numberOf(unread_count) ?? 0 };
      if (isCurrent()) this.dispatch(store(loaded));
    } catch (error) {
      if (!silent) AlertHelper.showError(error);
    }
  }

  /** A load of one of these lists that is still under way would make its notices unread again. */
  private async mark(lists: string[], request: () => Promise<Parameters<AppDispatch>[0]>) {
    const isSameSession = sameSession();
    try {
      const action = await request();
      if (!isSameSession()) return;
      lists.forEach(voidRequests);
      this.dispatch(action);
    } catch (error) {
      AlertHelper.showError(error);
    }
  }
}
