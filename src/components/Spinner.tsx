import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

/** The wait for content, which screen readers are told of too. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator size="large" color={Color.GREY_700} accessibilityLabel={Translator.t('a11y.loading')} {...props} />
);
