import { StyleSheet } from 'react-native';
import type { IconProps } from '@/components/icons';
import { Spinner } from '@/components/Spinner';

/** Takes the place of a button's icon while what it was pressed for is under way. */
export const BusyIcon = ({ style }: IconProps) => {
  const { width, color } = StyleSheet.flatten(style) ?? {};
  return <Spinner size={Number(width)} color={color} />;
};
