import type { Destination, RouteName, useAppNavigation } from '@/components/navigation/useAppNavigation';

type Moves = Pick<ReturnType<typeof useAppNavigation>, 'navigate' | 'push'>;

export interface LinkNavigation extends Moves {
  /** To look up what a link names may take seconds. Once it is no longer wanted it neither moves nor tells of a failure. */
  isWanted: () => boolean;
  /**
   * For a link from outside whose look-up has failed. Where the offline page has come meanwhile the link waits until that
   * has gone, and is followed anew: then this says true, and nobody is told of the failure.
   */
  waitAgain?: () => boolean;
}

export const linkNavigation = ({ navigate, push }: Moves, isWanted: () => boolean): LinkNavigation => ({
  isWanted,
  navigate: <Name extends RouteName>(...to: Destination<Name>) =>
    isWanted() ? navigate<Name>(...to) : Promise.resolve(false),
  push: <Name extends RouteName>(...to: Destination<Name>) => void (isWanted() && push<Name>(...to)),
});
