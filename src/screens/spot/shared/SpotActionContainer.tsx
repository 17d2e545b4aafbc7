import type { ComponentProps } from 'react';
import { SpotActionControlButtons } from '@/screens/spot/shared/SpotActionControlButtons';
import type { SpotEvaluation } from '@/store/evaluates/records';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppSelector } from '@/store/hooks';

type Props = Omit<ComponentProps<typeof SpotActionControlButtons>, 'like' | 'nope' | 'visited' | 'onPressVisited'> & {
  id: number;
  /** Gets what the user thinks of the spot so far, if anything. */
  onPressVisited: (evaluation?: SpotEvaluation) => void;
};

/** The round buttons of one spot. They follow whatever changes its evaluation, on any screen. */
export const SpotActionContainer = ({ id, onPressVisited, ...rest }: Props) => {
  const evaluation = useAppSelector((state) => selectEvaluate(state, id));
  return (
    <SpotActionControlButtons
      {...rest}
      like={!!evaluation?.like}
      nope={!!evaluation?.nope}
      visited={!!evaluation?.visited}
      onPressVisited={() => onPressVisited(evaluation)}
    />
  );
};
