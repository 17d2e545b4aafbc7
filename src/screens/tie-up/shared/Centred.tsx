import type { ComponentProps } from 'react';

import { Text } from '@/components/Text';

type Props = Omit<ComponentProps<typeof Text>, 'color'> & { color?: string };

/** Most copy of these pages is centred, much of it in a partner's colour. In a row it wraps instead of pushing. */
export const Centred = ({ type = 'Sys/Body3', color, style, ...text }: Props) => (
  <Text
    type={type}
    color="GREY_900"
    textAlign="center"
    style={[{ flexShrink: 1 }, !!color && { color }, style]}
    {...text}
  />
);
