import { BasicPicker, type BasicPickerProps, type Option } from '@/components/forms/BasicPicker';
import { Translator } from '@/i18n/Translator';

type Region = { id: number; name: string };

type Props = Pick<BasicPickerProps, 'isVisible' | 'selectedValue' | 'onClickDone' | 'onPressCancel'> & {
  regions: Region[];
  onChangePrefecture: BasicPickerProps['onChangeValue'];
  onChangePrefectureAndroid: BasicPickerProps['onChangeValueAndroid'];
};

export const regionOptions = (regions: Region[]): Option[] =>
  regions.map(({ id, name }) => ({ label: name, value: id }));

export const RegionPicker = ({ regions, onChangePrefecture, onChangePrefectureAndroid, ...picker }: Props) => (
  <BasicPicker
    {...picker}
    label={Translator.t('searchFilter.selectRegion')}
    options={regionOptions(regions)}
    onChangeValue={onChangePrefecture}
    onChangeValueAndroid={onChangePrefectureAndroid}
  />
);
