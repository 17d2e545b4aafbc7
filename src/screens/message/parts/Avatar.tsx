import { Picture } from '@/components/pictures/Picture';
import { Color } from '@/theme/colors';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = {
  /** The address without a size. */
  thumbnail?: string;
  size: number;
  /** The size that it is asked for in. */
  pixels?: number;
};

export const Avatar = ({ thumbnail, size, pixels = 200 }: Props) => (
  <Picture
    decorative
    source={resizeImagePath(thumbnail, pixels)}
    style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: Color.GREY_100 }}
  />
);
