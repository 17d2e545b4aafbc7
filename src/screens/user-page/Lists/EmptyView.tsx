import { View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import type { FilterType, TabName } from '@/store/ui/userPage/slice';
import { createStyle } from '@/theme/theme';

type Contents = { title: MessageKey; picture: { source: number; width: number; height: number }; caption?: MessageKey };

const contents: Record<TabName, Record<FilterType, Contents>> = {
  pilvo: {
    all: {
      title: 'share.empty.noSpot',
      picture: { source: require('@/assets/images/empty-view/mobile.svg'), width: 103, height: 101 },
      caption: 'share.empty.friendsSeemsToBeFinding',
    },
    matched: {
      title: 'share.empty.increase',
      picture: { source: require('@/assets/images/direct-message/conversation.svg'), width: 170, height: 116 },
      caption: 'share.empty.thereIsNoCommon',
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

export const EmptyView = ({ tab, filterType }: { tab: TabName; filterType: FilterType }) => {
  const { title, picture, caption } = contents[tab][filterType];
  const { source, ...size } = picture;
  return (
    <View style={styles.column}>
      <Text color="GREY_900" textAlign="center" style={styles.title}>
        {Translator.t(title)}
      </Text>
      <Picture decorative source={source} contentFit="contain" style={size} />
      {caption && (
        <Text type="Sys/Caption" color="GREY_700" textAlign="center">
          {Translator.t(caption)}
        </Text>
      )}
    </View>
  );
};

const styles = createStyle({
  column: { alignItems: 'center', gap: 32, marginTop: 44, paddingHorizontal: 16 },
  title: { fontSize: 16, lineHeight: 24 },
});
