/*
 * Traditional Chinese texts for conflicts between members who edit the same schedule of a plan.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The two date texts mirror each other, and each names the value that was lost in its old form:
 * `toDays` has `%{date}` because a calendar date was unset, `toDate` has `%{day_count}` because a
 * day number was.
 */
export const schedule: Messages['schedule'] = {
  confirmChangeDateManageType: {
    toDays: {
      description:
        '其他成員變更了此行程的日期設定。\n\n變更前：「◯月◯日」日曆方式\n變更後：「第◯天」天數方式\n\n因此，此日程中的「%{date}」已恢復為未選擇狀態。\n\n請重新確認「日期」，再儲存此日程。',
    },
    toDate: {
      description:
        '其他成員變更了此行程的日期設定。\n\n變更前：「第◯天」天數方式\n變更後：「◯月◯日」日曆方式\n\n因此，此日程中的「第%{day_count}天」已恢復為未選擇狀態。\n\n請重新確認「日期」，再儲存此日程。',
    },
  },
  confirmDeleteAlert: {
    title: '此日程已被其他成員刪除',
    description: '你編輯期間，其他成員刪除了此日程。\n\n要捨棄正在編輯的內容，還是新增為另一個日程？',
    addAsAnewSchedule: '新增為另一個日程',
  },
  confirmEdittingAlert: {
    title: '其他成員可能正在編輯',
    description: '其他成員剛剛編輯過此日程，你們的變更可能會互相衝突。\n\n【上一位編輯者】%{time} %{name}',
    nextStep: '繼續編輯',
    cancel: '暫不編輯',
  },
  confirmHasUpdate: {
    discard: '捨棄你的編輯內容',
    title: '其他成員有新的變更',
    description: '你編輯期間，其他成員更新了此日程。\n要用你編輯的內容覆寫嗎？',
    overwrite: '用你的內容覆寫',
  },
};
