import { ActivityIndicator, View, type StyleProp, type ViewStyle } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { TextBox } from '@/components/forms/TextBox';
import { Translator } from '@/i18n/Translator';
import type { MemoStatus } from '@/screens/spot/SpotMemo/SpotMemo';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectTypedMemo } from '@/store/spotMemo/selectors';
import { actions } from '@/store/spotMemo/slice';
import { selectSpot } from '@/store/spots/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

const FIELD_HEIGHT = 190;

type Props = { status: MemoStatus; onPressRetry: () => void; style?: StyleProp<ViewStyle> };

export const SpotMemoForm = ({ status, onPressRetry, style }: Props) => {
  const styles = useStyles();
  const { memo, thumbnail, title, subtitle, onChangeMemo } = useInjection();
  return (
    <View style={[styles.form, style]}>
      <RowColumn style={styles.spot}>
        <Picture decorative source={resizeImagePath(thumbnail, 200)} style={styles.thumbnail} />
        <View style={styles.names}>
          <Text type="Sys/Headline1" color="GREY_900" numberOfLines={2}>
            {title}
          </Text>
          <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
            {subtitle}
          </Text>
        </View>
      </RowColumn>
      {status === 'ready' && (
        <TextBox
          multiline
          autoFocus
          value={memo}
          placeholder={Translator.t('spot.addMemo.notes')}
          textAlignVertical="top"
          height={FIELD_HEIGHT}
          onChangeText={onChangeMemo}
        />
      )}
      {status === 'loading' && <ActivityIndicator style={styles.field} />}
      {status === 'failed' && (
        <View style={[styles.field, styles.failure]}>
          <Text type="Sys/Body3" color="GREY_700">
            {Translator.t('reload.loadFailed')}
          </Text>
          <BorderButton type="info" text={Translator.t('reload.retry')} onClick={onPressRetry} />
        </View>
      )}
    </View>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { key, params } = useAppRoute<'spot/memo'>();
  const spot = useAppSelector((state) => selectSpot(state, params.spotId));
  const memo = useAppSelector((state) => selectTypedMemo(state, key));
  const place = [spot?.region?.name, spot?.station?.name].filter(Boolean).join(' / ');
  return {
    memo,
    thumbnail: spot?.images.find(({ isMain }) => isMain)?.heroImage,
    title: spot?.name ?? ' ',
    subtitle: place || ' ',
    onChangeMemo: (text: string) => dispatch(actions.setMemo(text, key)),
  };
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    form: { gap: 16, padding: 16 },
    spot: { gap: 12 },
    thumbnail: { width: 80, height: 80, borderRadius: radius.small, backgroundColor: color.GREY_200 },
    names: { flex: 1, gap: 4 },
    field: { height: FIELD_HEIGHT },
    failure: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  });
};
