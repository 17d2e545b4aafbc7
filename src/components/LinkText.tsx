import type { ComponentProps } from 'react';

import { Text } from '@/components/Text';
import { canTurn, leftToRight } from '@/i18n/direction';
import type { ColorName } from '@/theme/colors';

/**
 * Japanese writes on right after an address, so its punctuation ends one as a space does, and so do marks that would turn
 * its direction. Brackets belong to an address only in pairs, and the marks that end a sentence not at its end.
 */
export const WEB_ADDRESS =
  /(https?:\/\/(?:[^\s<>"'()、。，（）「」『』【】\p{Bidi_Control}]|\([^\s()\p{Bidi_Control}]*\))+(?<![.,;:!?\]]))/u;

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
  /** Only for its links: a phone calls any text that can be pressed a link, and then can't reach those inside it. */
  onLongPress?: () => void;
};

type Piece = { part: string; link?: LinkPattern };

const piecesOf = (text: string, [link, ...others]: LinkPattern[]): Piece[] =>
  link
    ? text.split(link.pattern).flatMap((part, index) => (index % 2 ? { part, link } : piecesOf(part, others)))
    : [{ part: text }];

/** Each link costs time to draw, and a text from outside may hold thousands. What comes later stays plain. */
const MOST_PIECES = 400;

/** A text in which addresses, phone numbers and the like can be pressed. */
export const LinkText = ({ children, patterns, linkColor = 'ORIENTAL_BLUE_700', onLongPress, ...text }: Props) => {
  const pieces = piecesOf(children, patterns);
  const show = canTurn(children) ? leftToRight : String;
  return (
    <Text {...text}>
      {pieces.slice(0, MOST_PIECES).map(({ part, link }, index) =>
        link ? (
          <Text
            key={index}
            {...text}
            role="link"
            color={linkColor}
            underline
            onPress={() => link.onPress(part)}
            onLongPress={onLongPress}
          >
            {show(link.renderText?.(part) ?? part)}
          </Text>
        ) : (
          part
        ),
      )}
      {pieces
        .slice(MOST_PIECES)
        .map(({ part }) => part)
        .join('')}
    </Text>
  );
};
