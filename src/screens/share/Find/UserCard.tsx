import { InstagramIcon, TiktokIcon, TwitterIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { ListFollowButton } from '@/screens/share/parts/ListFollowButton';
import { SpotStrip } from '@/screens/share/parts/SpotStrip';
import { useOpenUser } from '@/screens/share/parts/useOpenUser';
import type { UserItem } from '@/screens/share/parts/UserCards';
import { UserRow } from '@/screens/share/shared/UserRow';
import type { UnfollowingUser } from '@/store/share/records';
import { createStyle, useTheme } from '@/theme/theme';

const networks = [
  ['igAccountName', InstagramIcon],
  ['twitterAccountName', TwitterIcon],
  ['tiktokAccountName', TiktokIcon],
] as const;

export const UserCard = ({ item }: { item: UserItem<UnfollowingUser> }) => {
  const styles = useStyles();
  const card = useOpenUser('find', item);
  return (
    <UserRow
      user={item}
      marks={
        <RowColumn style={styles.marks}>
          {networks.map(([account, Mark]) => !!item[account] && <Mark key={account} style={styles.mark} />)}
        </RowColumn>
      }
      right={<ListFollowButton tab="find" user={item} />}
      {...card}
    >
      <SpotStrip spotThumbnails={item.spotHeroImages} />
    </UserRow>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({ marks: { gap: 5 }, mark: { width: 14, color: color.GREY_500 } });
};
