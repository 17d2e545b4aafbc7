import type { ComponentProps } from 'react';
import { TextField } from '@/components/forms/TextField';
import { Translator } from '@/i18n/Translator';
import { growsWithText } from '@/platform/fieldKeyboard';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Grows with its text, between the heights that its style gives. */
export const MessageField = ({ value, style, ...props }: ComponentProps<typeof TextField>) => (
  <TextField
    multiline
    value={value}
    placeholder={Translator.t('spot.sendDm.enterMessage')}
    placeholderTextColor={Color.GREY_600}
    style={[styles.field, style]}
    {...growsWithText(value)}
    {...props}
  />
);

const styles = createStyle({
  field: {
    paddingHorizontal: 14,
    borderRadius: 18,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 15,
    lineHeight: 20,
    color: Color.GREY_900,
    backgroundColor: Color.GREY_100,
  },
});
