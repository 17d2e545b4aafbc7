import type { ComponentProps, ReactNode } from 'react';

import { Text } from '@/components/Text';

/**
 * Japanese writes on right after an address, so its punctuation ends one as a space does. Brackets belong to an address
 * only in pairs, and the marks that end a sentence not at its end.
 */
export const WEB_ADDRESS = /(https?:\/\/(?:[^\s<>"'()、。，（）「」『』【】]|\([^\s()]*\))+(?<![.,;:!?\]]))/;

/** The pattern's only group is the whole of it. */
export type LinkPattern = { pattern: RegExp; onPress: (text: string) => void };

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  children: string;
  /** Each looks only at what those before it have left. */
  patterns: LinkPattern[];
};

/** A text in which addresses, phone numbers and the like can be pressed. */
export const LinkText = ({ children, patterns, ...text }: Props) => {
  const linked = (plain: string, [link, ...others]: LinkPattern[]): ReactNode =>
    link
      ? plain.split(link.pattern).map((part, index) =>
          index % 2 ? (
            <Text
              key={index}
              {...text}
              role="link"
              color="ORIENTAL_BLUE_700"
              underline
              onPress={() => link.onPress(part)}
            >
              {part}
            </Text>
          ) : (
            linked(part, others)
          ),
        )
      : plain;
  return <Text {...text}>{linked(children, patterns)}</Text>;
};
