import type { ComponentType } from 'react';
import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  Icon: ComponentType<IconProps>;
  title: string;
  text?: string;
  button?: { text: string; onClick: () => void };
};

/** What a list of people says when it holds nobody. The title is bold where a text follows it. */
export const EmptyView = ({ Icon, title, text, button }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.view}>
      <Icon style={styles.icon} />
      <Text type={text ? 'Sys/Headline2(1st)' : 'Sys/Headline2(2nd)'} color="GREY_900" textAlign="center">
        {title}
      </Text>
      {!!text && (
        <Text type="Sys/Caption" color="GREY_700" textAlign="center">
          {text}
        </Text>
      )}
      {button && <BorderButton type="info" bold containerStyle={styles.button} {...button} />}
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    // With the space above a list's first card, 100 below the top.
    view: { alignItems: 'center', gap: 8, paddingTop: 84, paddingHorizontal: 32 },
    icon: { width: 32, marginBottom: 8, color: color.GREY_700 },
    button: { marginTop: 16, paddingHorizontal: 24, borderRadius: 20 },
  });
};
