import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ComponentProps } from 'react';
import { Text } from '@/components/Text';
import { announce } from '@/platform/announce';

type Props = ComponentProps<typeof Text> & { children: string };

/** A text that screen readers say once it appears on the open screen. On phones the role "alert" says nothing. */
export const SpokenText = (props: Props) => {
  const isFocused = useIsFocused();
  const speak = useEffectEvent(() => isFocused && announce(props.children));
  useEffect(() => void speak(), [props.children]);
  return <Text {...props} />;
};
