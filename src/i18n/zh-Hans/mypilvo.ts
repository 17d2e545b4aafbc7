import type { Messages } from '@/i18n/messages';

export const mypilvo: Messages['mypilvo'] = {
  common: {
    copiedPilvoID: '已复制 PILVO ID',
    pinnedSpot: '已置顶地点',
  },
  dummy: {
    letsCompleteProfile: '完善个人资料，开始使用“我的页面”吧！',
    proceedToProfileSetting: '设置个人资料',
  },
  fanModal: {
    suggestSpot: '申请收录地点',
    suggestMtome: '提议合集主题',
    saveInstagram: '保存 Instagram 帖子',
    howToRegisterReview: '如何添加到访点评',
  },
  folders: {
    enterFolderName: '输入文件夹名称',
    changeFolderName: '更改文件夹名称',
    deleteFolder: '删除文件夹',
    deleteTheSpotItself: '删除地点本身',
    deleteFromTheFolder: '从文件夹中移除',
    spotsAreNotSelected: '尚未选择地点',
    deleteSpot: '删除地点',
    confirmDeleteSpot: '删除地点后，已填写的点评也会一并删除，且无法恢复。确定要删除吗？',
    confirmDeleteFolder: '确定要删除此文件夹吗？\n（地点本身不会被删除，请放心）',
    selectedLimit: '一次最多可选择%{number}个地点。',
    selectedCount: '已选择的地点：%{number}个',
    empty: {
      letsAddSpots: '马上添加地点吧！',
      howToAdd: '查看如何将地点添加到文件夹',
    },
  },
  likeMap: {
    title: '正在显示想去的地点',
  },
  likeTab: {
    emptyTitle: '去发现想去的地方吧！',
    emptyText: '标记“♡”的地点会保存在这里',
  },
  matomeTab: {
    emptyTitle: '把想再看的精选合集保存下来吧',
  },
  planTab: {
    emptyTitle: '来创建旅行行程吧！',
    emptySubText: '点击“创建行程”即可开始！',
    create: '创建行程',
    dateUndecided: '日期待定',
    deletePlan: '删除行程',
    deletedPlan: '已删除行程',
  },
  selectSpot: {
    addToFolder: '添加到文件夹',
  },
  tabsFolder: {
    createdFolder: '已创建文件夹',
    selectFolderToSave: '选择要保存到的文件夹',
    createdNewFolder: '新建文件夹',
    addedToFolder: '已添加到文件夹',
    folderList: '文件夹列表',
    deletedFolder: '已删除文件夹',
    changedFolderName: '已更改文件夹名称',
  },
  top: {
    createFolderModal: {
      title: '创建文件夹',
      example: '例：夏天的冲绳之旅\n例：周末咖啡馆巡礼',
    },
    savedPlan: '已保存行程',
  },
  visitedFilter: {
    orderDate: '评价日期由新到旧',
    orderRate: '评分由高到低（☆5 → ☆1）',
  },
  visitedMap: {
    title: '正在显示去过的地点',
  },
  visitedTab: {
    emptyTitle: '记录去过的地方吧！',
    emptyText: '标记为“去过”的地点会显示在这里',
  },
};
