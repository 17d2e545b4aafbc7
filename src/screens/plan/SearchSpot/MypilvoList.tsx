import { View } from 'react-native';
import { FootIcon, LikePrimaryIcon, SwapIcon } from '@/components/icons';
import { PagedList } from '@/components/lists/PagedList';
import { usePaging } from '@/components/lists/usePaging';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Pill } from '@/screens/plan/Pill';
import { PlaceRow } from '@/screens/plan/SearchSpot/PlaceRow';
import { ROOM_FOR_BUTTON } from '@/screens/plan/SearchSpot/RegisterButton';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { OwnListName } from '@/store/plan/searchPlaces/slice';
import { searchPilvoItems, searchVisitedItems } from '@/store/plan/searchPlaces/thunks';
import type { LightSpot } from '@/store/savedSpots/records';
import { useLightSpots } from '@/store/savedSpots/useLightSpots';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

const searches = { pilvo: searchPilvoItems, visited: searchVisitedItems };

export function useOwnList(name: OwnListName) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ plan }) => plan.searchPlaces[name]);
  const paging = usePaging({ list, load: (page) => dispatch(searches[name](page)) });
  return { name, paging, items: useLightSpots(list.recordIds) };
}

const looks = {
  pilvo: { Icon: LikePrimaryIcon, color: 'CORAL_400', title: 'titleWantToGo', toOther: 'switchToVisit' },
  visited: { Icon: FootIcon, color: 'NAPLES_YELLOW_500', title: 'titleVisit', toOther: 'switchToWant' },
} as const;

type Presses = { onPressItem: (item: LightSpot) => void; onPressAdd: (item: LightSpot) => Promise<unknown> };
type Props = ReturnType<typeof useOwnList> & Presses & { onPressSwitch: () => void };

/** The user's want-to-go or visited list. */
export const MypilvoList = ({ name, paging, items, onPressSwitch, ...presses }: Props) => {
  const { Icon, color, title, toOther } = looks[name];
  const empty = (
    <Text type="Sys/Body3" color="GREY_700" textAlign="center" style={styles.empty}>
      {Translator.t('general.text.noApplicableSpots')}
    </Text>
  );
  return (
    <>
      <RowColumn style={styles.header}>
        <Icon style={{ color: Color[color] }} />
        <Text role="heading" type="Sys/Headline3" color={color} style={styles.title}>
          {Translator.t(`plan.addSched.searchSpot.${title}`)}
        </Text>
        <Pill Icon={SwapIcon} text={Translator.t(`plan.addSched.searchSpot.${toOther}`)} onPress={onPressSwitch} />
      </RowColumn>
      <PagedList
        key={name}
        paging={paging}
        items={items}
        keyOf={({ key }) => key}
        renderItem={(item) => <MypilvoListCard item={item} {...presses} />}
        empty={empty}
        placeholder={empty}
        footer={<View style={styles.foot} />}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="never"
      />
    </>
  );
};

const MypilvoListCard = ({ item, onPressItem, onPressAdd }: Presses & { item: LightSpot }) => (
  <PlaceRow
    badge={<Picture decorative source={resizeImagePath(item.heroImage, 200) || DUMMY_IMAGE} style={thumbnail} />}
    name={item.name}
    nameLines={1}
    detail={item.regionName}
    onPress={() => onPressItem(item)}
    onPressPill={() => onPressAdd(item)}
  />
);

const thumbnail = { width: 32, height: 32, borderRadius: 4, backgroundColor: Color.GREY_100 };

const styles = createStyle({
  header: { gap: 6, minHeight: 52, paddingHorizontal: 16, borderBottomWidth: 1, borderColor: Color.GREY_200 },
  title: { flex: 1 },
  empty: { marginTop: 110 },
  foot: { height: ROOM_FOR_BUTTON },
});
