import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isAndroid, isIOS } from '@/platform/device';
import { SystemListPicker, WheelPicker } from '@/platform/pickers';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  /** The owner opens and closes it. */
  isVisible: boolean;
  regions: { id: number; name: string }[];
  selectedValue: number;
  /** iOS: the wheel came to rest. */
  onChangePrefecture: (regionId: number) => void;
  /** iOS: gets `selectedValue`. */
  onClickDone: (regionId: number) => void;
  /** iOS. */
  onPressCancel: () => void;
  /** Android and the browser: the choice, or nothing when the list was dismissed. */
  onChangePrefectureAndroid: (regionId?: number) => void;
};

/** Asks for a prefecture in the way of each platform. */
export const RegionPicker = (props: Props) => {
  if (isIOS) return <WheelSheet {...props} />;
  if (!isAndroid) return <ListDialog {...props} />;
  const { isVisible, regions, selectedValue, onChangePrefectureAndroid } = props;
  return (
    isVisible && <SystemListPicker entries={regions} selectedId={selectedValue} onEnd={onChangePrefectureAndroid} />
  );
};

const WheelSheet = ({ isVisible, regions, selectedValue, onChangePrefecture, onClickDone, onPressCancel }: Props) => {
  const styles = useStyles();
  return (
    <AnimatedModal visible={isVisible} animation="slide" place="bottom">
      <View style={styles.sheet}>
        <RowColumn style={styles.bar}>
          <Touchable hitSlop={12} onPress={onPressCancel}>
            <Text type="Sys/Headline2(2nd)" color="CORAL_400">
              {Translator.t('general.btn.cancel')}
            </Text>
          </Touchable>
          <Touchable hitSlop={12} onPress={() => onClickDone(selectedValue)}>
            <Text type="Sys/Headline2(1st)" color="CORAL_400">
              {Translator.t('general.btn.done')}
            </Text>
          </Touchable>
        </RowColumn>
        <WheelPicker entries={regions} selectedId={selectedValue} onChange={onChangePrefecture} />
      </View>
    </AnimatedModal>
  );
};

const ROW_HEIGHT = 48;

const ListDialog = ({ isVisible, regions, selectedValue, onChangePrefectureAndroid: onEnd }: Props) => {
  const styles = useStyles();
  const list = useRef<ScrollView>(null);
  const showSelected = (height: number) => {
    const index = regions.findIndex(({ id }) => id === selectedValue);
    list.current?.scrollTo({ y: (index + 0.5) * ROW_HEIGHT - height / 2, animated: false });
  };
  return (
    <AnimatedModal visible={isVisible} onClose={() => onEnd()}>
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={Translator.t('searchFilter.selectRegion')}
        style={styles.dialog}
        onLayout={({ nativeEvent }) => showSelected(nativeEvent.layout.height)}
      >
        {regions.map(({ id, name }) => (
          <RadioButton
            key={id}
            size={20}
            text={name}
            checked={id === selectedValue}
            style={styles.row}
            onClick={() => onEnd(id)}
          />
        ))}
      </ScrollView>
    </AnimatedModal>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { height } = useAppSize();
  return createStyle({
    sheet: { paddingBottom: bottom, backgroundColor: color.GREY_50 },
    bar: {
      justifyContent: 'space-between',
      height: 44,
      paddingHorizontal: 16,
      borderBottomWidth: 1,
      borderColor: color.GREY_200,
    },
    dialog: { width: 280, maxHeight: height * 0.7, borderRadius: radius.medium, backgroundColor: color.GREY_50 },
    row: { gap: 12, height: ROW_HEIGHT, paddingHorizontal: 20 },
  });
};
