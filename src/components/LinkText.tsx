import type { ComponentProps } from 'react';

import { Text } from '@/components/Text';

/**
 * Japanese writes on right after an address, so its punctuation ends one as a space does. Brackets belong to an address
 * only in pairs, and the marks that end a sentence not at its end.
 */
const ADDRESS = /(https?:\/\/(?:[^\s<>"'()、。，（）「」『』【】]|\([^\s()]*\))+(?<![.,;:!?\]]))/;

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  children: string;
  onPressUrl: (url: string) => void;
};

/** A text in which web addresses can be pressed. */
export const LinkText = ({ type, children, onPressUrl, ...rest }: Props) => (
  <Text type={type} {...rest}>
    {children.split(ADDRESS).map((part, index) =>
      index % 2 ? (
        <Text key={index} role="link" type={type} color="ORIENTAL_BLUE_700" underline onPress={() => onPressUrl(part)}>
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);
