/*
 * Draws a titled card with a picture, a label and a value, and below them two buttons of equal
 * width, one to copy and one to send. The card neither copies nor sends anything itself: both
 * presses go to the caller, who also supplies the translated texts, except that of the send
 * button.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  heading: string;
  picture: ReactNode;
  /**
   * Kept to a single line; a longer text is cut off.
   */
  label: string;
  /**
   * Only shown, though the user can select it by hand. What the copy button takes is up to
   * `onPressCopy`, and may differ from this.
   */
  value: string;
  copyLabel: string;
  onPressCopy: () => void;
  onPressSend: () => void;
};

/**
 * Fixed here and not taken from the theme, so the send button keeps it whatever the theme's
 * colours are.
 */
const LINE_GREEN = '#00B900';

/** Something to pass on, by the clipboard or by the messenger. */
export const InvitationCard = ({ heading, picture, label, value, copyLabel, onPressCopy, onPressSend }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900">
        {heading}
      </Text>
      <View style={styles.card}>
        <RowColumn style={styles.row}>
          {picture}
          <View style={styles.texts}>
            <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
              {label}
            </Text>
            <Text selectable type="Sys/Caption-Emphasis" color="GREY_900">
              {value}
            </Text>
          </View>
        </RowColumn>
        <RowColumn style={styles.row}>
          <BorderButton
            type="info"
            bold
            text={copyLabel}
            containerStyle={styles.button}
            textStyle={styles.label}
            onClick={onPressCopy}
          />
          <Button
            text={Translator.t('share.invitation.sendOnLINE')}
            containerStyle={[styles.button, styles.line]}
            onClick={onPressSend}
          />
        </RowColumn>
      </View>
    </View>
  );
};

/**
 * The `label` style belongs to the text of the copy button. The `label` prop is drawn with a text
 * type instead.
 */
const useStyles = () => {
  const { color, radius, fontSize } = useTheme();
  return createStyle({
    section: { gap: 12 },
    card: { gap: 16, padding: 16, borderRadius: radius.small, backgroundColor: color.GREY_50 },
    row: { gap: 12 },
    texts: { flex: 1, gap: 2 },
    button: { flex: 1, paddingHorizontal: 4 },
    label: fontSize['Sys/Headline3'],
    line: { backgroundColor: LINE_GREEN },
  });
};
