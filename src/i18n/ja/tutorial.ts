/**
 * Japanese labels for the three tutorial pages, where preview means going back one.
 */
export const tutorial = {
  page1: {
    preview: '前の\n写真',
    next: '次の\n写真',
    detail: '詳細',
  },
  page2: {
    next: '次のスポット',
    preview: '前のスポット',
    nope: '興味なし',
  },
  page3: {
    review: 'レビュー',
    bottomButton: '下のボタンでも\n操作できます',
  },
};
