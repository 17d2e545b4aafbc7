import { Linking, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store/hooks';
import { URLs } from '@/utils/constants';

type Props = { style?: StyleProp<ViewStyle>; onLayout?: ViewProps['onLayout'] };

/** What the user agrees to by going on. The two documents' names are links. */
export const TermsOfService = ({ style, onLayout }: Props) => {
  const { locale } = useTermsOfServiceInjection();
  const { first, beforeTerms, terms, and, privacy, end } = texts[locale] ?? texts.ja;
  return (
    <View style={style} onLayout={onLayout}>
      <Text type="Sys/Caption" color="GREY_600" textAlign="center">
        {`${first}\n${beforeTerms}`}
        <Text accessibilityRole="link" type="Sys/Caption" color="GREY_600" underline onPress={openTerms}>
          {terms}
        </Text>
        {and}
        <Text accessibilityRole="link" type="Sys/Caption" color="GREY_600" underline onPress={openPrivacyPolicy}>
          {privacy}
        </Text>
        {end}
      </Text>
    </View>
  );
};

const useTermsOfServiceInjection = () => ({ locale: useAppSelector((state) => state.appParam.locale) });

const open = (url: string) => Linking.openURL(url).catch((error) => console.log('URLを開けませんでした。', error));

const openTerms = () => {
  logEvent('click_terms');
  open(URLs.TERMS);
};

const openPrivacyPolicy = () => {
  logEvent('click_privacy_policy');
  open(URLs.PRIVACY_POLICY);
};

/** A sentence with two links in it, in the order of each language. */
type Sentence = Record<'first' | 'beforeTerms' | 'terms' | 'and' | 'privacy' | 'end', string>;

const texts: { ja: Sentence; [locale: string]: Sentence | undefined } = {
  ja: {
    first: '本サービスの利用開始により',
    beforeTerms: '',
    terms: '利用規約',
    and: 'と',
    privacy: 'プライバシーポリシー',
    end: 'に同意したことになります',
  },
  en: {
    first: 'By starting to use this service. you agree to the',
    beforeTerms: '',
    terms: 'Terms of Use',
    and: ' and ',
    privacy: 'Privacy Policy',
    end: '.',
  },
  ko: {
    first: '이 서비스 사용을 시작함으로써',
    beforeTerms: '귀하는 ',
    terms: '이용 약관',
    and: ' 및 ',
    privacy: '개인 정보 보호 정책',
    end: '에 동의합니다.',
  },
  'zh-Hant': {
    first: '通過開始使用此服務',
    beforeTerms: '您同意',
    terms: '使用條款',
    and: '和',
    privacy: '隱私政策',
    end: '',
  },
  'zh-Hans': {
    first: '通过开始使用此服务',
    beforeTerms: '您同意',
    terms: '使用条款',
    and: '和',
    privacy: '隐私政策',
    end: '',
  },
};
