import { type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { InstagramIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import { createStyle, useTheme } from '@/theme/theme';
import { logger } from '@/utils/logger';
import { openUrl } from '@/utils/openUrl';

type Props = {
  spotId: number;
  snsAccountName?: string;
  snsOwnerUrl?: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Names the owner of a picture and leads to their page. */
export const IgUserNameButton = ({ spotId, snsAccountName = '', snsOwnerUrl, style, contentContainerStyle }: Props) => {
  const styles = useStyles();

  const onPress = () => {
    logEvent('show_image_credit', { spot_id: spotId, owner: snsAccountName });
    openUrl(snsOwnerUrl, (error) => logger.error('URLを開けませんでした。', error));
  };

  return (
    <Touchable role="link" dim={1} style={style} onPress={onPress}>
      <RowColumn style={[styles.content, contentContainerStyle]}>
        <InstagramIcon style={styles.mark} />
        <Text type="Sys/Caption" color="GREY_50">
          {snsAccountName}
        </Text>
      </RowColumn>
    </Touchable>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    content: {
      gap: 6,
      paddingVertical: 6,
      paddingHorizontal: 10,
      borderRadius: radius.xsmall,
      backgroundColor: 'rgba(0,0,0,0.5)',
    },
    mark: { width: 13, height: 13, color: color.GREY_50 },
  });
};
