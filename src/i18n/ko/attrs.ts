/*
 * Supplies the Korean texts for setting up a new account.
 */
import type { Messages } from '@/i18n/messages';

/**
 * The validation text gives the nickname limit as 10 Hangul or 20 Latin letters and digits, so
 * Hangul counts double. It only states the rule and enforces nothing.
 */
export const attrs: Messages['attrs'] = {
  allowLocation: {
    accountRegistrationComplete: '계정 등록이 끝났어요.',
    turningOn: '위치 서비스를 켜면\n더 편리해져요.',
    findNearby: '주변 장소를 바로 찾을 수 있어요',
    suggestingNewly: '근처에 새로 생긴 장소를 추천해 드려요',
    youCanChangeThiSettingLater: '이 설정은 나중에 바꿀 수 있어요.',
  },
  avatar: {
    setPhoto: '사진을 설정해 봐요',
    chooseTheList: '또는 목록에서 골라 주세요',
    doYouChangePhoto: '사진을 변경할까요?',
    changeTheSelectedPhoto: '목록에서 고른 사진으로 변경돼요.',
  },
  main: {
    whatYourName: '닉네임을 알려 주세요',
    enterNickname: '닉네임 입력',
    validation: '한글 10자 또는 영문·숫자 20자 이내',
  },
  segment: {
    tellMeMore: '회원님에 대해 조금 더 알려 주세요',
    helloWithName: '%{name}님, 안녕하세요!',
  },
};
