/*
 * Offers the search box, the user's prefecture and the search guide in one bar. The box and the
 * guide simply navigate; the prefecture runs through usePrefectureChange, which supplies the name
 * shown, the picker's props and the flag for the overlay.
 */
import { Touchable } from '@/components/buttons/Touchable';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { HelpIcon, PinIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { usePrefectureChange } from '@/screens/search/SearchTop/usePrefectureChange';
import { RegionPicker } from '@/screens/search/shared/RegionPicker';
import { SearchBoxButton } from '@/screens/search/shared/SearchBoxButton';
import { createStyle, useTheme } from '@/theme/theme';

/** The way to the search box, the user's prefecture, and the guide. */
export const SearchTopHeader = () => {
  const styles = useStyles();
  const navigation = useAppNavigation();
  // The picker's props are passed on whole, so whether it is open is decided in the hook and not
  // here.
  const { regionName, changing, picker, onPressRegion } = usePrefectureChange();
  // The label names the main area as well as the region, because the visible text is the bare
  // region name and says little when read aloud. The hitSlop adds 8 on each side to the area that
  // takes a press. The overlay covers the time in which changing is true.
  return (
    <>
      <RowColumn style={styles.bar}>
        <SearchBoxButton
          placeholder={Translator.t('search.searchTop.areaStationSpotName')}
          onPress={() => navigation.navigate('app/search/condition')}
        />
        <Touchable
          label={`${Translator.t('general.term.mainArea')}: ${regionName}`}
          hitSlop={8}
          style={styles.region}
          onPress={onPressRegion}
        >
          <PinIcon style={styles.pin} />
          <Text type="Sys/Headline3" color="GREY_900">
            {regionName}
          </Text>
        </Touchable>
        <HeaderButton
          Icon={HelpIcon}
          label={Translator.t('a11y.searchGuide')}
          onPress={() => navigation.navigate('app/search/beginner', { type: 'search' })}
        />
      </RowColumn>
      <RegionPicker {...picker} />
      <LoadingOverlay visible={changing} />
    </>
  );
};

/**
 * Read from the theme on each render, so the pin follows a change of colours.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    bar: { gap: 12, height: 44, paddingHorizontal: 12 },
    region: { flexDirection: 'row', alignItems: 'center', gap: 2 },
    pin: { width: 16, color: color.CORAL_400 },
  });
};
