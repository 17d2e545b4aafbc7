import type { ComponentProps, ReactNode } from 'react';

import { Text } from '@/components/Text';
import type { ColorName } from '@/theme/colors';

/**
 * Japanese writes on right after an address, so its punctuation ends one as a space does. Brackets belong to an address
 * only in pairs, and the marks that end a sentence not at its end.
 */
export const WEB_ADDRESS = /(https?:\/\/(?:[^\s<>"'()、。，（）「」『』【】]|\([^\s()]*\))+(?<![.,;:!?\]]))/;

/** The whole pattern must be one capturing group, and its only one. */
export type LinkPattern = {
  pattern: RegExp;
  /** What is shown for a match, where that is markup. */
  renderText?: (match: string) => string;
  onPress: (match: string) => void;
};

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  children: string;
  /** Tried in order: a pattern sees only the text that no earlier one has matched. */
  patterns: LinkPattern[];
  linkColor?: ColorName;
};

/** A text in which addresses, phone numbers and the like can be pressed. */
export const LinkText = ({ children, patterns, linkColor = 'ORIENTAL_BLUE_700', ...text }: Props) => {
  const linked = (plain: string, [link, ...others]: LinkPattern[]): ReactNode =>
    link
      ? plain.split(link.pattern).map((part, index) =>
          index % 2 ? (
            <Text key={index} {...text} role="link" color={linkColor} underline onPress={() => link.onPress(part)}>
              {link.renderText?.(part) ?? part}
            </Text>
          ) : (
            linked(part, others)
          ),
        )
      : plain;
  return <Text {...text}>{linked(children, patterns)}</Text>;
};
