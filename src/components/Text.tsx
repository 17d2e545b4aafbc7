import type { Ref } from 'react';
import { Text as PlatformText, type TextInstance, type TextProps, type TextStyle } from 'react-native';

import { safeEllipsis } from '@/platform/safeEllipsis';
import { loadSerifFonts } from '@/platform/serifFonts';
import { translatable } from '@/platform/translatable';
import type { ColorName } from '@/theme/colors';
import { type FontType, MAX_FRAMED_SCALE, MAX_TEXT_SCALE } from '@/theme/fonts';
import { createStyle, useTheme } from '@/theme/theme';

type OwnProps = {
  ref?: Ref<TextInstance>;
  /** Without one, the text has the caption's size and nothing else of it. */
  type?: FontType;
  color?: ColorName;
  underline?: boolean;
  textAlign?: TextStyle['textAlign'];
  /** Its frame can't grow: the text grows only a little for those who need large ones. */
  framed?: boolean;
};

export const Text = ({ type, color, underline, textAlign, framed, style, children, ...rest }: TextProps & OwnProps) => {
  if (type?.startsWith('Sys/Serif/')) loadSerifFonts();
  const styles = useStyles({ type, color, underline, textAlign });
  return (
    <PlatformText
      lineBreakStrategyIOS="hangul-word"
      maxFontSizeMultiplier={framed ? MAX_FRAMED_SCALE : MAX_TEXT_SCALE}
      {...rest}
      {...(rest.numberOfLines && safeEllipsis(children, rest))}
      style={[styles.textStyle, style]}
    >
      {translatable(children)}
    </PlatformText>
  );
};

const useStyles = ({ type, color, underline, textAlign }: OwnProps) => {
  const theme = useTheme();
  const { fontSize, fontWeight } = theme.fontSize['Sys/Caption'];
  return createStyle({
    textStyle: {
      // As in a browser. On phones a text in a row would run over the edge instead of wrapping.
      flexShrink: 1,
      ...(type ? theme.fontSize[type] : { fontSize, fontWeight }),
      ...(color && { color: theme.color[color] }),
      ...(underline && { textDecorationLine: 'underline' }),
      textAlign,
    },
  });
};
