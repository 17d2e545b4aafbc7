import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderButton } from '@/components/headers/HeaderBar';
import { CloseIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { createStyle, useTheme } from '@/theme/theme';

type FeatureMapHeaderProps = {
  title?: string;
  /** Leaves out the line under the title that asks to zoom. */
  withoutHint?: boolean;
  /** Closing is not logged. */
  unlogged?: boolean;
  /** In place of going back. */
  onPressBack?: () => void;
};

/** The blue bar above a map. It covers the top inset itself. */
export const FeatureMapHeader = ({ title, withoutHint, unlogged, onPressBack }: FeatureMapHeaderProps) => {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { name } = useRoute();
  const hint = Translator.t('map.zoomInOutOfTheMap');

  const onPressClose = () => {
    if (!unlogged) logEvent('click_close', { name });
    if (onPressBack) onPressBack();
    else navigation.goBack();
  };

  return (
    <RowColumn style={styles.bar}>
      <View style={styles.titles}>
        <Text role="heading" type="Sys/Headline3" color="GREY_50" textAlign="center" numberOfLines={1}>
          {/* A browser gives a plain blank no height. */}
          {title || '\u00a0'}
        </Text>
        {!withoutHint && (
          <Text type="Sys/Caption" color="GREY_100" textAlign="center" numberOfLines={1} {...shrinkToFit(hint)}>
            {hint}
          </Text>
        )}
      </View>
      <HeaderButton Icon={CloseIcon} label={Translator.t('general.btn.close')} color="GREY_50" onPress={onPressClose} />
    </RowColumn>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { top } = useSafeAreaInsets();
  return createStyle({
    bar: { minHeight: 50 + top, paddingTop: top, paddingHorizontal: 16, backgroundColor: color.ORIENTAL_BLUE_500 },
    // As much room on the left as the button takes on the right.
    titles: { flex: 1, marginLeft: 20, paddingHorizontal: 4 },
  });
};
