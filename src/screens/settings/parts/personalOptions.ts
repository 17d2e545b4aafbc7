import { Translator } from '@/i18n/Translator';
import { SegmentTypes } from '@/store/enums';

/** The user record's `sex`. */
export const GenderTypes = { unselected: -1, male: 1, female: 2 } as const;

const AGES = ['age10', 'age20', 'age30', 'age40', 'age50', 'age60', 'age70'] as const;

const noAnswer = (value: number) => ({ label: Translator.t('general.text.noAnswer'), value });

export const ageOptions = () =>
  AGES.map((age) => ({ label: Translator.t(`general.segment.${age}`), value: SegmentTypes[age] }));

export const useSegments = () => [noAnswer(SegmentTypes.unselected), ...ageOptions()];

export const useGenders = () => [
  noAnswer(GenderTypes.unselected),
  { label: Translator.t('general.gender.male'), value: GenderTypes.male },
  { label: Translator.t('general.gender.female'), value: GenderTypes.female },
];
