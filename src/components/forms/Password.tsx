import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { TextField } from '@/components/forms/TextField';
import { EyeCloseIcon, EyeOnIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { keepsFieldFocused } from '@/platform/fieldKeyboard';
import { Color } from '@/theme/colors';

type Props = {
  value: string;
  onChange: (text: string) => void;
  onSubmitEditing?: () => void;
  placeholder?: string;
  testID?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextContainerStyle?: StyleProp<TextStyle>;
};

export const Password = ({ customContainerStyle, customTextContainerStyle, onChange, ...inputProps }: Props) => {
  const [hidden, setHidden] = useState(true);
  const Eye = hidden ? EyeCloseIcon : EyeOnIcon;
  return (
    <View style={[styles.container, customContainerStyle]}>
      <TextField
        {...inputProps}
        secureTextEntry={hidden}
        maxLength={100}
        returnKeyType="done"
        autoCapitalize="none"
        autoCorrect={false}
        placeholderTextColor={Color.GREY_600}
        style={[styles.input, customTextContainerStyle]}
        onChangeText={onChange}
      />
      <Touchable
        {...keepsFieldFocused}
        dim={1}
        label={Translator.t(hidden ? 'a11y.showPassword' : 'a11y.hidePassword')}
        hitSlop={10}
        style={styles.eye}
        onPress={() => setHidden(!hidden)}
      >
        <Eye style={styles.eyeIcon} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    borderRadius: 5,
    backgroundColor: Color.BLACK4,
  },
  input: {
    flex: 1,
    minWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    minHeight: 40,
    paddingVertical: 0,
    paddingHorizontal: 12,
    fontSize: 13,
    color: Color.BLACK6,
  },
  eye: { marginRight: 12 },
  eyeIcon: { width: 20, height: 20, color: Color.GREY_700 },
});
