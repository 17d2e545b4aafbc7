import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useReviewForm } from '@/screens/spot/shared/useReviewForm';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { isCommonStack?: boolean; closed: boolean };

/** In place of the pictures: asks for the first ones, unless nobody can go there any more. */
export const NoPhotos = ({ isCommonStack, closed }: Props) => {
  const styles = useStyles();
  const { spotId, moveToTop } = useSpotDetail();
  const openReviewForm = useReviewForm({ spotId, isCommonStack });
  if (closed) return null;
  return (
    <View style={styles.container}>
      <Text type="Sys/Body3" color="GREY_700">
        {Translator.t('spot.detail.noReview')}
      </Text>
      <Touchable onPress={() => openReviewForm(moveToTop)}>
        <RowColumn style={styles.button}>
          <Text type="Sys/Headline3" color="GREY_50">
            {Translator.t('spot.detail.notPhotos')}
          </Text>
          <ArrowRightIcon style={styles.arrow} />
        </RowColumn>
      </Touchable>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { alignItems: 'center', gap: 16, paddingVertical: 48, backgroundColor: color.GREY_100 },
    button: {
      gap: 4,
      height: 40,
      paddingLeft: 20,
      paddingRight: 12,
      borderRadius: 20,
      backgroundColor: color.CORAL_400,
    },
    arrow: { width: 16, height: 16, color: color.GREY_50 },
  });
};
