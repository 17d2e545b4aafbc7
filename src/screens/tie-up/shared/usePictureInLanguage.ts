import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

/** A picture with lettering. Languages without one of their own see `other`, or else the Japanese one. */
export type PictureByLanguage = { ja: string; other?: string } & Partial<
  Record<RootState['appParam']['locale'], string>
>;

export function usePictureInLanguage() {
  const locale = useAppSelector((state) => state.appParam.locale);
  return (picture: PictureByLanguage) => picture[locale] ?? picture.other ?? picture.ja;
}
