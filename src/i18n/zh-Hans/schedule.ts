import type { Messages } from '@/i18n/messages';

export const schedule: Messages['schedule'] = {
  confirmChangeDateManageType: {
    toDays: {
      description:
        '其他成员更改了此行程的日期设置。\n\n更改前：“◯月◯日”日历方式\n更改后：“第◯天”天数方式\n\n因此，此日程中的“%{date}”已恢复为未选择状态。\n\n请重新确认“日期”，然后保存此日程。',
    },
    toDate: {
      description:
        '其他成员更改了此行程的日期设置。\n\n更改前：“第◯天”天数方式\n更改后：“◯月◯日”日历方式\n\n因此，此日程中的“第%{day_count}天”已恢复为未选择状态。\n\n请重新确认“日期”，然后保存此日程。',
    },
  },
  confirmDeleteAlert: {
    title: '此日程已被其他成员删除',
    description: '你编辑期间，其他成员删除了此日程。\n\n要放弃正在编辑的内容，还是将其添加为新日程？',
    addAsAnewSchedule: '添加为新日程',
  },
  confirmEdittingAlert: {
    title: '其他成员可能正在编辑',
    description: '其他成员刚刚编辑过此日程，你们的更改可能会发生冲突。\n\n【上一位编辑者】%{time} %{name}',
    nextStep: '继续编辑',
    cancel: '暂不编辑',
  },
  confirmHasUpdate: {
    discard: '放弃你的编辑内容',
    title: '其他成员有新的更改',
    description: '你编辑期间，其他成员更新了此日程。\n要用你编辑的内容覆盖吗？',
    overwrite: '用你的内容覆盖',
  },
};
