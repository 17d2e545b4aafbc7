import { Picture, type PictureProps } from '@/components/pictures/Picture';
import { Color } from '@/theme/colors';

type Props = Pick<PictureProps, 'source' | 'style'> & { size: number };

/** Somebody's round picture, beside their name. */
export const Avatar = ({ source, size, style }: Props) => (
  <Picture
    decorative
    source={source}
    style={[{ width: size, height: size, borderRadius: size / 2, backgroundColor: Color.GREY_200 }, style]}
  />
);
