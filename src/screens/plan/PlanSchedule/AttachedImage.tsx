import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { SwipeableMultipleImagesModal } from '@/components/pictures/SwipeableMultipleImagesModal';
import { Translator } from '@/i18n/Translator';
import { INDENT } from '@/screens/plan/PlanSchedule/IconRow';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/** The item's photos; each opens the viewer. */
export const AttachedImage = ({ schedule: { images } }: { schedule: ScheduleRecord }) => {
  const styles = useStyles();
  const [shown, setShown] = useState<number>();
  if (images.length === 0) return null;
  return (
    <View style={styles.row}>
      {images.map(({ id, heroImage }, index) => (
        <Touchable key={id} label={Translator.t('a11y.enlargePhoto')} onPress={() => setShown(index)}>
          <Picture decorative source={heroImage} style={styles.thumbnail} />
        </Touchable>
      ))}
      <SwipeableMultipleImagesModal
        images={images.map(({ heroImage }) => heroImage)}
        index={shown}
        onChangeIndex={setShown}
        onClose={() => setShown(undefined)}
      />
    </View>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  const side = (useAppSize().width - 82) / 3;
  return createStyle({
    row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingLeft: INDENT },
    thumbnail: { width: side, height: side, borderRadius: radius.xsmall, borderWidth: 1, borderColor: color.GREY_200 },
  });
};
