import type { Messages } from '@/i18n/messages';

export const tutorial: Messages['tutorial'] = {
  page1: {
    preview: '上一张\n照片',
    next: '下一张\n照片',
    detail: '详情',
  },
  page2: {
    next: '下一个地点',
    preview: '上一个地点',
    nope: '不感兴趣',
  },
  page3: {
    review: '点评',
    bottomButton: '也可以用\n下方按钮操作',
  },
};
