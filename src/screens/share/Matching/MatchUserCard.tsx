/*
 * Draws one row of the list of matching users, with the match ratio as a whole percentage and a
 * follow button at the right. What `useOpenUser` returns for the user is spread over the row last,
 * so it wins over the props before it.
 */
import { Text } from '@/components/Text';
import { percentOf } from '@/screens/share/Matching/percentOf';
import { ListFollowButton } from '@/screens/share/parts/ListFollowButton';
import { useOpenUser } from '@/screens/share/parts/useOpenUser';
import type { UserItem } from '@/screens/share/parts/UserCards';
import { UserRow } from '@/screens/share/shared/UserRow';
import type { MatchingUser } from '@/store/matching/records';

type MatchingUserItem = UserItem<MatchingUser>;

export const MatchUserCard = ({ item }: { item: MatchingUserItem }) => {
  const card = useOpenUser('matching', item);
  const percent = percentOf(item.matchRatio);
  // Judged by the rounded figure, so that colour and number agree: 0.495 is shown as 50 and gets
  // the yellow.
  const color = percent >= 50 ? 'NAPLES_YELLOW_500' : 'GREY_600';
  // Only the row gets the placeholder for a missing name; the follow button gets the item
  // unchanged.
  return (
    <UserRow
      user={{ ...item, userName: item.userName || '---' }}
      right={
        <>
          <Text type="Sys/Headline2(1st)" color={color}>
            {percent}
            <Text type="Sys/Caption" color={color} style={{ fontWeight: 'normal' }}>
              %
            </Text>
          </Text>
          <ListFollowButton tab="matching" user={item} />
        </>
      }
      {...card}
    />
  );
};
