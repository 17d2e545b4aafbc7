import { EmptyWithPicture, NOTHING_FITS, type Drawing } from '@/components/lists/emptyViews';
import type { MessageKey } from '@/i18n/Translator';
import type { FilterType, TabName } from '@/store/ui/userPage/slice';
import { createStyle } from '@/theme/theme';

type Contents = { title: MessageKey; picture: Drawing; text?: MessageKey };

const contents: Record<TabName, Record<FilterType, Contents>> = {
  pilvo: {
    all: {
      title: 'share.empty.noSpot',
      picture: { source: require('@/assets/images/empty-view/mobile.svg'), width: 103, height: 101 },
      text: 'share.empty.friendsSeemsToBeFinding',
    },
    matched: {
      title: 'share.empty.increase',
      picture: { source: require('@/assets/images/direct-message/conversation.svg'), width: 170, height: 116 },
      text: 'share.empty.thereIsNoCommon',
    },
  },
  visited: {
    all: {
      title: 'share.empty.friendsHaveNotVisited',
      picture: { source: require('@/assets/images/empty-view/imagination_travel.svg'), width: 131, height: 186 },
    },
    matched: {
      title: 'share.empty.noCommon',
      picture: { source: require('@/assets/images/empty-view/imagination_coffee.svg'), width: 173, height: 171 },
    },
  },
};

type Props = { tab: TabName; filterType: FilterType; isFiltered: boolean };

export const EmptyVeiw = ({ tab, filterType, isFiltered }: Props) => (
  <EmptyWithPicture
    {...contents[tab][filterType]}
    {...(isFiltered && NOTHING_FITS)}
    titleLook={{ color: 'GREY_900', style: styles.title }}
    style={styles.column}
  />
);

const styles = createStyle({
  column: { gap: 32, marginTop: 44, paddingHorizontal: 16 },
  title: { fontSize: 16, lineHeight: 24 },
});
