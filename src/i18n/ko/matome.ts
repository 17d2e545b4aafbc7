/*
 * Supplies the Korean texts for the collection maps and for the form that suggests changes to
 * them.
 */
import type { Messages } from '@/i18n/messages';

/**
 * In fixInfo, nameOfTheSpot belongs to a correction and nameOfTheSpotYouWantToAdd to an addition.
 * Tokens such as %{name} stay untranslated, but can move within the sentence to suit the grammar.
 */
export const matome: Messages['matome'] = {
  addOrModifySpots: '장소 추가·수정',
  alsoRecommended: '이런 추천은 어때요?',
  savedThisMatomeMap: '추천 모음을 마이페이지에 저장했어요',
  watchMoreVideos: '%{channel_name}의 다른 영상 보기',
  zoomInOnMap: '지도 확대',
  fixInfo: {
    add: '추가하고 싶어요',
    modify: '수정하고 싶어요',
    nameOfTheSpotYouWantToAdd: '추가할 장소의 이름',
    whatAreTheFeaturesOfTheSpot: '어떤 점이 좋은 장소인지 알려 주세요',
    instagramPostURL: 'Instagram 게시물 URL',
    targetMatomeMap: '해당 추천 모음',
    optional: '*선택: 장소를 알 수 있는 Instagram 게시물이 있다면 알려 주세요',
    thanksTitle: '의견을 보내 주셔서 감사해요',
    thanks: '보내 주신 내용은\nPILVO 편집부가 확인할게요.',
    ifTheContentsAreAdopted: '의견이 채택되면\n추천 모음에 반영돼요.',
    nameOfTheSpot: '수정할 장소의 이름',
    tellMeTheReason: '수정이 필요한 이유를 알려 주세요',
  },
  ruvan: {
    ruvanLineKestrowLine: '루반선·케스트로선',
    outingSpots: '나들이 장소 추천 모음',
    evenOnRoutesUsedForCommuting:
      '매일 타는 통근·통학 노선에도 아직 내려 본 적 없는 역이 많아요. 루반선과 케스트로선 주변의 나들이 장소를 모았어요. 낯선 동네를 가볍게 걸어 보는 건 어떨까요?',
  },
  map: {
    title: '%{name} 표시 중',
  },
};
