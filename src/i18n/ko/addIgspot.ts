/*
 * Supplies the Korean texts for saving an Instagram post as a spot, from loading the post to
 * choosing its prefecture.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The step headings run from 1단계 to 5단계 but sit in different groups: main, map, nameEdit, genre
 * and region. The map description mentions step 1 by number as well, so renumbering must include
 * it. The action group holds the labels for changing a detail later, apart from those steps. Line
 * breaks are chosen for the Korean wording and need not match the Japanese: importErrorDetail is
 * one line here and two there.
 */
export const addIgspot: Messages['addIgspot'] = {
  action: {
    updateName: '장소 이름 변경',
    updateMap: '위치 변경',
    updateGenre: '카테고리 변경',
    updateRegion: '도도부현 변경',
  },
  confirm: {
    successfulLoading: '불러왔어요!',
    whosePostIsThis: '누구의 게시물인가요?',
    othersPost: '다른 사람의 게시물',
    myPost: '내 게시물',
  },
  genre: {
    step4: '4단계: 카테고리 선택',
    other: '기타·잘 모르겠어요',
    updateHeader: '등록할 카테고리 변경',
    selectGenre: '카테고리 선택',
  },
  importError: '불러오기 오류',
  importErrorDetail: '비공개 계정의 게시물이나 깨진 링크는 불러올 수 없어요.',
  location: {
    changeToThisLocation: '이 위치로 변경하기',
  },
  main: {
    title: 'Instagram 게시물 저장하기',
    step1: '1단계: Instagram 게시물 불러오기',
    howToImport: '불러오는 방법',
    howTo1: '(1) 게시물의 공유 버튼을 눌러요',
    howTo2: '(2) ‘링크 복사’를 선택해요',
    howTo3: '(3) PILVO의 이 화면으로 돌아와\n‘붙여넣기 허용’을 선택해요',
    privateAccount: '*비공개 계정의 게시물은 불러올 수 없어요',
    openInstagram: 'Instagram 열기',
    clickHereIfSuggest: 'PILVO에 실렸으면 하는 장소가 있다면\n여기에서 알려 주세요',
    footerText1: 'Instagram 게시물을 PILVO에 저장하면…',
    footerText2: '편리한 ‘가고 싶은 곳’ 목록이 돼요!',
    footerText3: '경로 찾기, Google 검색, 지도 보기까지 할 수 있어요!',
  },
  map: {
    help: '도움말',
    helpMessage:
      '① 위치를 잘 모르겠다면 근처의 유명한 지명을 입력해 등록해 주세요. 나중에 바꿀 수 있어요.\n\n② 지도 앱으로 열지 물어보면 웹 버전을 선택해 주세요.',
    step2: '2단계: 지도 정보 추가',
    description: '1단계에서 불러온 게시물의 위치를 찾아봐요!',
    submit: '이 위치 등록하기',
    updateDescription: '등록 중인 Instagram 게시물의 위치를 찾아봐요!',
    seeInstagramPosts: 'Instagram 게시물 보기',
    returnToPrevScreen: '이전 화면으로 돌아가기',
    notInBrowser: '브라우저에서는 여기서 위치를 등록할 수 없어요.\n휴대폰 앱을 이용해 주세요.',
  },
  nameEdit: {
    step3: '3단계: 장소 이름 편집',
    description: '주소 일부가 들어 있을 수 있어요.\n필요 없는 글자는 지워 주세요.',
  },
  region: {
    step5: '5단계: 도도부현 선택',
    selectPrefecture: '도도부현 선택',
  },
  text: {
    changedSpotInfo: '장소 정보를 변경했어요',
  },
};
