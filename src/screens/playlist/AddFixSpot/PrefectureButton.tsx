import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowDownIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { RegionPicker } from '@/screens/search/shared/RegionPicker';
import { useAppSelector } from '@/store/hooks';
import { selectRegions } from '@/store/masters/selectors';
import { Color } from '@/theme/colors';
import { RegionTypes } from '@/utils/regions';

type Props = { regionId?: number; onChange: (regionId?: number) => void };

/** Shows the chosen prefecture and asks for another. */
export const PrefectureButton = ({ regionId, onChange }: Props) => {
  const regions = useAppSelector(selectRegions);
  // While the picker is open: what its Cancel puts back.
  const [opened, setOpened] = useState<{ before?: number }>();
  const selected = regionId ?? RegionTypes.tokyo;
  const close = (chosen?: number) => {
    onChange(chosen);
    setOpened(undefined);
  };
  return (
    <>
      <Touchable style={styles.button} onPress={() => setOpened({ before: regionId })}>
        <Text type="Sys/Body3" color={regionId ? 'GREY_900' : 'GREY_600'}>
          {regionId ? regions.find(({ id }) => id === regionId)?.name : Translator.t('general.term.prefecture')}
        </Text>
        <ArrowDownIcon style={styles.arrow} />
      </Touchable>
      <RegionPicker
        isVisible={!!opened}
        regions={regions}
        selectedValue={selected}
        onChangePrefecture={onChange}
        onClickDone={close}
        onPressCancel={() => close(opened?.before)}
        onChangePrefectureAndroid={(chosen) => close(chosen ?? selected)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  arrow: { width: 16, color: Color.GREY_700 },
});
