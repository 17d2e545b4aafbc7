import { useState } from 'react';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { changePrefecture } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectRegions } from '@/store/masters/selectors';
import { AlertHelper } from '@/utils/AlertHelper';
import { getRegionName, RegionTypes } from '@/utils/regions';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** The user's main prefecture and the picker that changes it. */
export function usePrefectureChange() {
  const dispatch = useAppDispatch();
  const currentId = useAppSelector(({ user }) => user.user.current_region_id);
  const regions = useAppSelector(selectRegions);
  const [oneAtATime, changing] = useOneAtATime();
  /** The prefecture under the wheel, while the picker is open. */
  const [tempRegionId, setTempRegionId] = useState<number>();
  const shownId = currentId || RegionTypes.tokyo;

  const choose = (regionId?: number) => {
    setTempRegionId(undefined);
    if (!regionId || regionId === currentId) return;
    oneAtATime(async () => {
      logEvent('update_prefecture');
      if (!(await dispatch(changePrefecture(regionId)))) AlertHelper.show('error', Translator.t('alert.networkError'));
    });
  };

  return {
    regionName: getRegionName(currentId),
    changing,
    picker: {
      isVisible: tempRegionId !== undefined,
      regions,
      selectedValue: tempRegionId ?? shownId,
      onChangePrefecture: setTempRegionId,
      onClickDone: choose,
      onPressCancel: () => choose(),
      onChangePrefectureAndroid: choose,
    },
    onPressRegion: () => setTempRegionId(shownId),
  };
}
