/*
 * Shows the user's note on a spot, with the web addresses in it made pressable, and a button that
 * leads to the editing screen. The note is read from the store and requested anew when the section
 * mounts, so a stored one can show while the request runs.
 */
import { useEffect } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { PencilIcon } from '@/components/icons';
import { LinkText, WEB_ADDRESS } from '@/components/LinkText';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSpotMemo } from '@/store/spotMemo/selectors';
import { getMemo } from '@/store/spotMemo/thunks';
import { createStyle, useTheme } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';

/** The user's private note. */
export const Memo = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  const { memo, onPressUrl, onPressEdit } = useInjection();
  // The heading and the edit button show even without a note, so that a first one can be written.
  // The condition covers both a missing record and an empty text.
  return (
    <View style={[styles.container, style]}>
      <Text role="heading" type="Sys/Headline1" color="GREY_900">
        {Translator.t('spot.main.memo')}
      </Text>
      {!!memo?.memo && (
        <LinkText type="Sys/Body3" color="GREY_900" patterns={[{ pattern: WEB_ADDRESS, onPress: onPressUrl }]}>
          {memo.memo}
        </LinkText>
      )}
      <BorderButton
        type="info"
        text={Translator.t('spot.main.editMemo')}
        icon={<PencilIcon style={styles.pencil} />}
        containerStyle={styles.edit}
        onClick={onPressEdit}
      />
    </View>
  );
};

/**
 * Joins the store, the navigation and the log for the view above, which itself only draws.
 */
const useInjection = () => {
  const logClick = useClickLog();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { spotId } = useSpotDetail();
  const memo = useAppSelector((state) => selectSpotMemo(state, spotId));

  // Runs after the first render and again when the id changes. The result isn't used here: it
  // reaches the view through the selector above, once the store holds it.
  useEffect(() => {
    dispatch(getMemo(spotId));
  }, [dispatch, spotId]);

  return {
    memo,
    // Wrapped so that only the address is passed on, whatever else the link text hands to its
    // handler.
    onPressUrl: (url: string) => openUrl(url),
    onPressEdit() {
      logClick('edit_memo', { spot_id: spotId });
      navigation.navigate('spot/memo', { spotId });
    },
  };
};

/**
 * The edit button is aligned to the start, which keeps it as wide as its content instead of the
 * full column.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { gap: 12 },
    edit: { alignSelf: 'flex-start', gap: 4 },
    pencil: { width: 16, height: 16, color: color.GREY_700 },
  });
};
