import type { ComponentProps } from 'react';
import { SpotActionControlButtons } from '@/screens/spot/shared/SpotActionControlButtons';
import { LikeType } from '@/store/enums';
import type { SpotEvaluation } from '@/store/evaluates/records';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppSelector } from '@/store/hooks';

type Props = Omit<ComponentProps<typeof SpotActionControlButtons>, 'like' | 'nope' | 'visited' | 'onPressVisited'> & {
  id: number;
  /** What the user has just chosen here, until it is stored. */
  chosen?: LikeType;
  /** Gets what the user thinks of the spot so far, if anything. */
  onPressVisited: (evaluation?: SpotEvaluation) => void;
};

/** The round buttons of one spot. They follow whatever changes its evaluation, on any screen. */
export const SpotActionContainer = ({ id, chosen, onPressVisited, ...rest }: Props) => {
  const evaluation = useAppSelector((state) => selectEvaluate(state, id));
  return (
    <SpotActionControlButtons
      {...rest}
      like={chosen ? chosen === LikeType.like : !!evaluation?.like}
      nope={chosen ? chosen === LikeType.bad : !!evaluation?.nope}
      visited={!!evaluation?.visited}
      onPressVisited={() => onPressVisited(evaluation)}
    />
  );
};
