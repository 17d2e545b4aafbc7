import { Picture, type PictureProps } from '@/components/pictures/Picture';

/** The product's logo. It takes its size from its style. */
export const PilvoLogo = ({ style }: Pick<PictureProps, 'style'>) => (
  <Picture label="PILVO" source={require('@/assets/images/logo.svg')} contentFit="contain" style={style} />
);
