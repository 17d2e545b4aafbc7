import { View } from 'react-native';
import { Avatar } from '@/components/pictures/Avatar';
import { PhotoSpinner } from '@/components/pictures/PhotoSpinner';
import { setting } from '@/platform/config';
import { resizeImagePath } from '@/utils/resizeImagePath';

const DEFAULT_AVATAR = `${setting('IMAGE_HOST_URL') ?? ''}/profiles/default/default-avatar-00.png`;

type Props = {
  uri: string;
  size: number;
  /** Shown without a picture. */
  fallback?: string;
  /** Another picture is on its way. */
  isWaiting?: boolean;
};

export const ProfileAvatar = ({ uri, size, fallback = DEFAULT_AVATAR, isWaiting }: Props) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
    <Avatar
      // Only the image host makes smaller renditions; a photo that was just chosen is a file on the device.
      source={/^https?:/i.test(uri) ? resizeImagePath(uri, 200) : uri || fallback}
      size={size}
    />
    {isWaiting && <PhotoSpinner />}
  </View>
);
