import type { StyleProp, ViewStyle } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { EmptyWithPicture } from '@/components/lists/emptyViews';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

const pictures = {
  mutualFollowing: { source: require('@/assets/images/mutral-following.svg'), width: 215, height: 71 },
  conversation: { source: require('@/assets/images/direct-message/conversation.svg'), width: 243, height: 150 },
};

type Props = {
  title: MessageKey;
  picture: keyof typeof pictures;
  text: MessageKey;
  button?: { text: MessageKey; onPress: () => void };
  style?: StyleProp<ViewStyle>;
};

/** In place of a list of partners that holds nobody: why, and what to do about it. */
export const Explanation = ({ picture, button, style, ...words }: Props) => (
  <EmptyWithPicture
    {...words}
    picture={pictures[picture]}
    titleLook={{ color: 'GREY_900', style: styles.title }}
    textLook={{ color: 'GREY_800', style: styles.text }}
    style={[styles.view, style]}
  >
    {button && (
      <BorderButton
        type="info"
        text={Translator.t(button.text)}
        containerStyle={styles.button}
        textStyle={styles.label}
        onClick={button.onPress}
      />
    )}
  </EmptyWithPicture>
);

const styles = createStyle({
  view: { justifyContent: 'center', gap: 24, paddingHorizontal: 32 },
  title: { fontSize: 16, fontWeight: 'bold' },
  text: { fontSize: 13, lineHeight: 20 },
  button: { minWidth: 102, minHeight: 28, paddingVertical: 0, paddingHorizontal: 12, borderRadius: 14 },
  label: { fontSize: 12 },
});
