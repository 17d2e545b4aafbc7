import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { useAreaItems } from '@/screens/search/shared/useAreaItems';
import { followPrefecture } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectRegions, selectSelectedRegion } from '@/store/masters/selectors';
import { orTell } from '@/store/tell';
import { selectSpotSearch } from '@/store/ui/search/selectors';
import { actions } from '@/store/ui/search/slice';
import { saveHistory } from '@/store/ui/search/thunks';
import { updateUser } from '@/store/user/thunks';
import { RegionTypes } from '@/utils/regions';
import { useOneAtATime } from '@/utils/useOneAtATime';

export const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  const isFocused = useIsFocused();
  const [oneAtATime, busy] = useOneAtATime();
  const search = useAppSelector(selectSpotSearch);
  const mainRegionId = useAppSelector(({ user }) => user.user.current_region_id);
  const regions = useAppSelector(selectRegions);
  const region = useAppSelector((state) =>
    selectSelectedRegion(state, search.tempDefaultRegionId || search.tempRegionId),
  );
  const areaItems = useAreaItems(region?.id, region?.id === search.tempRegionId, search.tempAreaIds);
  const [pickerVisible, setPickerVisible] = useState(false);
  const isPickerUsed = useRef(false);
  /** The main prefecture that the form knows of: any other value is a change made on another screen. */
  const knownRegionId = useRef<number>(undefined);

  useEffect(() => {
    dispatch(actions.clear());
    dispatch(actions.confirm());
    dispatch(actions.setName(''));
    return () => void dispatch(actions.undo());
  }, [dispatch]);

  // Follows a change of the main prefecture, but not while the results are open: their title is made from this form.
  useEffect(() => {
    if (!isFocused || !mainRegionId || mainRegionId === knownRegionId.current) return;
    knownRegionId.current = mainRegionId;
    dispatch(actions.setRegion({ regionId: mainRegionId }));
  }, [dispatch, isFocused, mainRegionId]);

  const setRegion = (regionId: number) => dispatch(actions.setRegion({ regionId }));
  const pick = (regionId: number) => {
    isPickerUsed.current = true;
    setRegion(regionId);
  };

  const storeMainRegion = async (regionId: number) => {
    const before = knownRegionId.current;
    knownRegionId.current = regionId;
    // Sent unchanged it would undo a change made on another device.
    const isStored = regionId === mainRegionId || (await dispatch(orTell(updateUser({ current_region_id: regionId }))));
    if (!isStored) knownRegionId.current = before;
    else if (isPickerUsed.current) dispatch(followPrefecture(regionId));
  };

  const runSearch = async () => {
    logClick('search', {
      region_id: region?.id ?? search.tempRegionId,
      genre_ids: search.tempGenreIds.join(','),
      area_ids: search.tempAreaIds.join(','),
      googlemap_rating: search.tempGoogleMapRating ?? 0,
    });
    dispatch(actions.confirm());
    dispatch(saveHistory());
    if (region) await storeMainRegion(region.id);
    if (!navigation.isFocused()) return;
    // The form takes no touches during the wait, but a desktop's keys reach it: that is no part of this search.
    dispatch(actions.undo());
    dispatch(actions.prepareAppliedSearch());
    navigation.navigate('app/search/result-list', {});
  };

  return {
    regionName: region?.name,
    picker: {
      isVisible: pickerVisible,
      regions,
      selectedValue: region?.id ?? RegionTypes.tokyo,
      onChangePrefecture: pick,
      onClickDone(regionId: number) {
        setPickerVisible(false);
        isPickerUsed.current = true;
        if (!region) setRegion(regionId);
      },
      onPressCancel() {
        setPickerVisible(false);
        if (mainRegionId) setRegion(mainRegionId);
      },
      onChangePrefectureAndroid(regionId?: number) {
        setPickerVisible(false);
        if (regionId) pick(regionId);
      },
    },
    areas: {
      ...areaItems,
      onPressRegion(regionId: number) {
        logClick('area_all', { region_id: regionId });
        setRegion(regionId);
      },
      onPressArea: (defaultRegionId: number, areaId: number, areaLabel: string) =>
        dispatch(actions.setArea({ areaId, areaLabel, defaultRegionId })),
    },
    busy,
    onPressRegionField: () => setPickerVisible(true),
    onPressBack() {
      logClick('back');
      navigation.goBack();
    },
    onPressSearch: () => oneAtATime(runSearch),
  };
};
