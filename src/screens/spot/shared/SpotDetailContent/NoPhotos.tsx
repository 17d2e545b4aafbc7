type Props = { isCommonStack?: boolean; closed: boolean };

export const NoPhotos = (_: Props) => null;
