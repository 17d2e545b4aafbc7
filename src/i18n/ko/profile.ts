/*
 * Supplies the Korean texts for viewing, editing and sharing a profile.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The private-account alert quotes the list names 가고 싶은 곳 and 다녀온 곳, which the personal page uses
 * too, so they should be renamed together. The nickname limit repeats the one in attrs. The quoted
 * key qr-share has a hyphen and needs bracket access.
 */
export const profile: Messages['profile'] = {
  changeNickname: {
    nameValidation: '한글 10자 또는 영문·숫자 20자 이내',
  },
  changePublick: {
    connectWithEveryone: '모두와 연결하기',
    connectWithFriends: '친구하고만 연결하기',
    useOnlyYourself: '혼자 사용하기',
  },
  editProfile: {
    publicationSetting: '공개 설정',
    editProfile: '프로필 편집',
    changePhoto: '사진 변경',
    nickname: '닉네임',
    snsAccountName: 'SNS 계정',
    pilvo: 'PILVO',
    privateInfomation: '비공개 정보',
    gender: '성별',
    age: '연령대',
    updated: '프로필을 업데이트했어요',
    changePrivateAlert: {
      title: '비공개로 전환할까요?',
      description:
        '계정을 ‘비공개’로 바꾸면\n아무도 내 ‘가고 싶은 곳’과 ‘다녀온 곳’을 볼 수 없어요.\n\n팔로워 수도 0으로 초기화돼요.\n\n정말 변경할까요?',
    },
  },
  setting: {
    everyOne: '전체 공개',
    btnOpenWeb: '웹 프로필',
    connectedWithFriends: '친구만',
    private: '비공개',
  },
  'qr-share': {
    title: '프로필 공유',
    friendOnly: '내가 허락한 사람에게만\n저장한 장소가 공유돼요',
    private: '내가 저장한 장소는\n아무도 볼 수 없어요',
  },
  updateProfileImage: {
    takeAPhoto: '사진 찍기',
    chooseFromPhotoLibrary: '앨범에서 선택',
    deleteCurrentPhoto: '현재 사진 삭제',
  },
};
