import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { CheckCircleLineIcon, FolderIcon, MapLineIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { FilterButton } from '@/screens/search/shared/FilterButton';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const CONTROLS_HEIGHT = 44;

type Props = {
  /** None while it isn't known. */
  totalCount?: number;
  filterCount: number;
  isEditing: boolean;
  onPressFilter: () => void;
  onPressMap: () => void;
  /** Without it there is no button for a new folder. */
  onPressAddFolder?: () => void;
  onPressCheck: () => void;
  onPressCancelEdit: () => void;
};

export const MypilvoControlButtons = ({ totalCount, filterCount, isEditing, onPressAddFolder, ...props }: Props) => (
  <View style={styles.bar}>
    <Text framed color="GREY_700" style={styles.text}>
      {`${totalCount ?? '–'} spots`}
    </Text>
    <Touchable disabled={isEditing} style={[styles.map, isEditing && styles.disabled]} onPress={props.onPressMap}>
      <MapLineIcon style={styles.mapIcon} />
      <Text framed type="Sys/Headline3" color="GREY_50">
        {Translator.t('general.term.map')}
      </Text>
    </Touchable>
    <View style={styles.right}>
      {isEditing ? (
        <Touchable hitSlop={12} onPress={props.onPressCancelEdit}>
          <Text framed color="GREY_800" style={styles.text}>
            {Translator.t('general.btn.cancel')}
          </Text>
        </Touchable>
      ) : (
        <>
          <FilterButton filterType="badge" filterCount={filterCount} onPress={props.onPressFilter} />
          {onPressAddFolder && (
            <HeaderButton
              Icon={FolderIcon}
              label={Translator.t('mypilvo.top.createFolderModal.title')}
              onPress={onPressAddFolder}
            />
          )}
          <HeaderButton
            Icon={CheckCircleLineIcon}
            label={Translator.t('a11y.selectSpots')}
            onPress={props.onPressCheck}
          />
        </>
      )}
    </View>
  </View>
);

const styles = createStyle({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CONTROLS_HEIGHT,
    paddingHorizontal: 16,
    backgroundColor: Color.GREY_50,
  },
  text: { fontSize: 13 },
  map: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    marginLeft: 16,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Color.ORIENTAL_BLUE_500,
  },
  disabled: { opacity: 0.4 },
  mapIcon: { color: Color.GREY_50 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 24, marginLeft: 'auto' },
});
