import { StyleSheet, View } from 'react-native';
import { BasicPicker } from '@/components/forms/BasicPicker';
import { usePicker } from '@/components/forms/usePicker';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { AreaSelector } from '@/screens/search/shared/AreaSelector';
import { RegionField } from '@/screens/search/shared/RegionField';
import { regionOptions } from '@/screens/search/shared/RegionPicker';
import { useAreaItems } from '@/screens/search/shared/useAreaItems';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { actions } from '@/store/discovery/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectRegions } from '@/store/masters/selectors';
import { getRegionName } from '@/utils/regions';

const { setAreaId, setTempRegionId } = actions.currentRegion;

const useFilter = () => useAppSelector(({ discovery }) => discovery.currentRegion.filter);

export const CurrentRegionButton = () => {
  const dispatch = useAppDispatch();
  const regions = useAppSelector(selectRegions);
  const { tempRegionId } = useFilter();
  const { open, picker } = usePicker(tempRegionId, (regionId) => {
    // Done on a wheel that wasn't turned is no choice, and keeps the areas.
    if (isIOS && regionId === tempRegionId) return;
    logEvent('update_prefecture');
    dispatch(setTempRegionId(regionId));
  });
  const title = Translator.t('general.term.mainArea');
  return (
    <View style={styles.region}>
      <Text role="heading" type="Sys/Headline3" color="GREY_900">
        {title}
      </Text>
      <View>
        <RegionField name={getRegionName(tempRegionId)} style={styles.field} onPress={open} />
        <BasicPicker {...picker} label={title} options={regionOptions(regions)} />
      </View>
    </View>
  );
};

export const SwipeSettingAreaSelector = () => {
  const dispatch = useAppDispatch();
  const { tempRegionId, tempAreaIds } = useFilter();
  const items = useAreaItems(tempRegionId, tempAreaIds.length === 0, tempAreaIds);
  return (
    <RowGroup>
      <AreaSelector
        {...items}
        style={styles.areas}
        onPressRegion={(regionId) => dispatch(setTempRegionId(regionId))}
        onPressArea={(_, areaId) => dispatch(setAreaId(areaId))}
      />
    </RowGroup>
  );
};

const styles = StyleSheet.create({
  region: { gap: 8 },
  field: { borderWidth: 0 },
  areas: { padding: 16 },
});
