import { RefreshControl, type RefreshControlProps } from 'react-native';
import { isIOS } from '@/platform/device';

type Props = RefreshControlProps & {
  /** The height of what floats over the top of the list. */
  top?: number;
};

/** For the `refreshControl` of a list or scroll view. */
export const Refresh = ({ top = 0, progressViewOffset = 0, ...props }: Props) => (
  // A tab's list gives the place under the header. On an iPhone the tab view has pushed the whole list down to there.
  <RefreshControl {...props} progressViewOffset={top + (isIOS ? 0 : progressViewOffset)} />
);
