import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { usePictureInLanguage, type PictureByLanguage } from '@/screens/tie-up/shared/usePictureInLanguage';
import { createStyle } from '@/theme/theme';

export interface Frame {
  ground: string;
  keyVisual: PictureByLanguage;
  /** The key visual's width to its height. */
  proportion: number;
  /** Shows all of the key visual where its shape differs from the box. */
  isWhole?: boolean;
}

type Props = PropsWithChildren<
  { frame: Frame; ref?: Ref<ScrollViewInstance> } & Pick<ScrollViewProps, 'showsVerticalScrollIndicator'>
>;

/** One long page that begins with its key visual, up under the status bar, and has the way back floating over it. */
export const PartnerPage = ({ frame, children, ...scrolling }: Props) => {
  const pictureOf = usePictureInLanguage();
  const styles = useStyles(frame);
  return (
    <Page safe="none" overlay={<BackCircleButton style={styles.back} />}>
      <ScrollView scrollIndicatorInsets={{ right: 1 }} style={styles.scroll} {...scrolling}>
        <Picture
          decorative
          source={pictureOf(frame.keyVisual)}
          contentFit={frame.isWhole ? 'contain' : 'cover'}
          style={styles.keyVisual}
        />
        {children}
      </ScrollView>
    </Page>
  );
};

const useStyles = ({ ground, proportion }: Frame) => {
  const { top } = useSafeAreaInsets();
  return createStyle({
    scroll: { backgroundColor: ground },
    keyVisual: { width: '100%', aspectRatio: proportion },
    back: { position: 'absolute', top: top + 6, left: 16 },
  });
};
