import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { FollowCard } from '@/screens/share/FollowRequestList/FollowCard';
import { useOpenUser } from '@/screens/share/parts/useOpenUser';
import type { UserItem } from '@/screens/share/parts/UserCards';
import { UserRow } from '@/screens/share/shared/UserRow';
import type { FollowRequest } from '@/store/share/records';
import { ShareType } from '@/store/user/records';
import { createStyle } from '@/theme/theme';

export interface Answer {
  status: 'allow' | 'deny';
  /** The requester was followed before the answer: there is nothing to follow back. */
  wasFollowing: boolean;
}

type FollowRequestItem = UserItem<FollowRequest>;

type Props = {
  item: FollowRequestItem;
  answer?: Answer;
  onAnswer: (request: FollowRequest, status: Answer['status']) => void;
};

const answerTexts = { allow: 'share.text.approvedRequest', deny: 'share.followRequest.denied' } as const;

export const UserCard = ({ item, answer, onAnswer }: Props) => {
  const card = useOpenUser('request', item);
  return (
    <UserRow
      user={item}
      right={
        answer ? (
          <Text type="Sys/Caption-Emphasis" color="GREY_700">
            {Translator.t(answerTexts[answer.status])}
          </Text>
        ) : (
          <>
            <Button
              type="primary"
              text="OK"
              containerStyle={styles.button}
              textStyle={styles.label}
              onClick={() => onAnswer(item, 'allow')}
            />
            <BorderButton
              type="info"
              bold
              text="NG"
              containerStyle={styles.button}
              textStyle={styles.label}
              onClick={() => onAnswer(item, 'deny')}
            />
          </>
        )
      }
      {...card}
    >
      {answer && !answer.wasFollowing && item.shareType !== ShareType.private && <FollowCard user={item} />}
    </UserRow>
  );
};

const styles = createStyle({
  button: { width: 56, minHeight: 30, paddingVertical: 0, paddingHorizontal: 0, borderRadius: 15 },
  label: { fontSize: 12 },
});
