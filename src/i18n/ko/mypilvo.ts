/*
 * Supplies the Korean texts of the personal page, covering folders, saved places, collections,
 * travel plans and visited places.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The empty-state text in planTab quotes 플랜 만들기, the wording of create, so a new label must be
 * changed in both. In tabsFolder, createdFolder is the message after a folder is made, but
 * createdNewFolder is the label for making one. The folder texts separate removing a place from
 * one folder from deleting the place itself, which also deletes its review for good. With 3 as the
 * number, selectedCount reads 선택한 장소: 3개.
 */
export const mypilvo: Messages['mypilvo'] = {
  common: {
    copiedPilvoID: 'PILVO ID를 복사했어요',
    pinnedSpot: '장소를 고정했어요',
  },
  dummy: {
    letsCompleteProfile: '프로필을 완성하고\n마이페이지를 시작해 보세요!',
    proceedToProfileSetting: '프로필 설정하기',
  },
  fanModal: {
    suggestSpot: '장소 등록 요청',
    suggestMtome: '추천 모음 제안',
    saveInstagram: 'Instagram 게시물 저장',
    howToRegisterReview: '방문 후기 등록 방법',
  },
  folders: {
    enterFolderName: '폴더 이름 입력',
    changeFolderName: '폴더 이름 변경',
    deleteFolder: '폴더 삭제',
    deleteTheSpotItself: '장소 자체를 삭제',
    deleteFromTheFolder: '폴더에서만 빼기',
    spotsAreNotSelected: '선택한 장소가 없어요',
    deleteSpot: '장소 삭제',
    confirmDeleteSpot: '장소를 삭제하면 작성한 후기도 함께 삭제돼요.\n삭제한 데이터는 복구할 수 없어요. 계속할까요?',
    confirmDeleteFolder: '이 폴더를 삭제할까요?\n(장소 자체는 삭제되지 않으니 안심하세요)',
    selectedLimit: '장소는 한 번에 %{number}개까지 선택할 수 있어요.',
    selectedCount: '선택한 장소: %{number}개',
    empty: {
      letsAddSpots: '바로 장소를 추가해 보세요!',
      howToAdd: '폴더에 장소를 추가하는 방법 보기',
    },
  },
  likeMap: {
    title: '가고 싶은 곳 표시 중',
  },
  likeTab: {
    emptyTitle: '가고 싶은 곳을 찾아보세요!',
    emptyText: '‘♡’를 누른 장소가 여기에 저장돼요',
  },
  matomeTab: {
    emptyTitle: '다시 보고 싶은 추천 모음을 저장해 보세요',
  },
  planTab: {
    emptyTitle: '여행 플랜을 만들어 보세요!',
    emptySubText: '‘플랜 만들기’를 눌러 시작해 보세요!',
    create: '플랜 만들기',
    dateUndecided: '날짜 미정',
    deletePlan: '플랜 삭제',
    deletedPlan: '플랜을 삭제했어요',
  },
  selectSpot: {
    addToFolder: '폴더에 추가',
  },
  tabsFolder: {
    createdFolder: '폴더를 만들었어요',
    selectFolderToSave: '저장할 폴더 선택',
    createdNewFolder: '새 폴더 만들기',
    addedToFolder: '폴더에 추가했어요',
    folderList: '폴더 목록',
    deletedFolder: '폴더를 삭제했어요',
    changedFolderName: '폴더 이름을 변경했어요',
  },
  top: {
    createFolderModal: {
      title: '폴더 만들기',
      example: '예) 여름 오키나와 여행\n예) 주말 카페 투어',
    },
    savedPlan: '플랜을 저장했어요',
  },
  visitedFilter: {
    orderDate: '최근 평가한 순',
    orderRate: '별점 높은 순 (☆5 → ☆1)',
  },
  visitedMap: {
    title: '다녀온 곳 표시 중',
  },
  visitedTab: {
    emptyTitle: '다녀온 곳을 기록해 보세요!',
    emptyText: '‘다녀온 곳’으로 등록한 장소가 여기에 모여요',
  },
};
