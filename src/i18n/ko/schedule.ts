import type { Messages } from '@/i18n/messages';

export const schedule: Messages['schedule'] = {
  confirmChangeDateManageType: {
    toDays: {
      description:
        '다른 멤버가 이 플랜의 날짜 설정을 변경했어요.\n\n변경 전: ‘◯월 ◯일’ 달력 방식\n변경 후: ‘◯일째’ 일수 방식\n\n그래서 이 일정의 ‘%{date}’ 부분을 선택 전 상태로 되돌렸어요.\n\n‘날짜’를 다시 확인한 뒤 이 일정을 저장해 주세요.',
    },
    toDate: {
      description:
        '다른 멤버가 이 플랜의 날짜 설정을 변경했어요.\n\n변경 전: ‘◯일째’ 일수 방식\n변경 후: ‘◯월 ◯일’ 달력 방식\n\n그래서 이 일정의 ‘%{day_count}일째’ 부분을 선택 전 상태로 되돌렸어요.\n\n‘날짜’를 다시 확인한 뒤 이 일정을 저장해 주세요.',
    },
  },
  confirmDeleteAlert: {
    title: '다른 멤버가 일정을 삭제했어요',
    description:
      '편집하는 동안 다른 멤버가 이 일정을 삭제했어요.\n\n편집 중인 내용을 버릴까요, 아니면 새 일정으로 추가할까요?',
    addAsAnewSchedule: '새 일정으로 추가',
  },
  confirmEdittingAlert: {
    title: '다른 멤버가 편집 중일 수 있어요',
    description:
      '조금 전에 다른 멤버가 이 일정을 편집했어요. 저장 시점에 따라 수정 내용이 충돌할 수 있어요.\n\n[직전 편집자] %{time} %{name}님',
    nextStep: '편집 계속하기',
    cancel: '나중에 하기',
  },
  confirmHasUpdate: {
    discard: '내 편집 내용 버리기',
    title: '다른 멤버가 수정한 내용이 있어요',
    description: '편집하는 동안 다른 멤버가 이 일정을 수정했어요.\n내가 편집한 내용으로 덮어쓸까요?',
    overwrite: '내 편집 내용으로 덮어쓰기',
  },
};
