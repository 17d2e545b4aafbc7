import { usePicker } from '@/components/forms/usePicker';
import { logEvent } from '@/platform/analytics';
import { changePrefecture } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectRegions } from '@/store/masters/selectors';
import { getRegionName, RegionTypes } from '@/utils/regions';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** The user's main prefecture and the picker that changes it. */
export function usePrefectureChange() {
  const dispatch = useAppDispatch();
  const currentId = useAppSelector(({ user }) => user.user.current_region_id);
  const regions = useAppSelector(selectRegions);
  const [oneAtATime, changing] = useOneAtATime();

  const { open, picker } = usePicker(currentId || RegionTypes.tokyo, (regionId) => {
    if (regionId === currentId) return;
    oneAtATime(() => {
      logEvent('update_prefecture');
      return dispatch(changePrefecture(regionId));
    });
  });
  const { onChangeValue, onChangeValueAndroid, ...state } = picker;

  return {
    regionName: getRegionName(currentId),
    changing,
    picker: { ...state, regions, onChangePrefecture: onChangeValue, onChangePrefectureAndroid: onChangeValueAndroid },
    onPressRegion: open,
  };
}
