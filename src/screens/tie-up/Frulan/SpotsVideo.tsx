/*
 * Introduces a video in which a character presents favourite spots: a heading between two rules, a
 * line of explanation, the character with a speech bubble, and then the video. Only the video
 * depends on data, and the rest is shown whether or not there is an id.
 */
import { StyleSheet, View } from 'react-native';

import { RowColumn } from '@/components/RowColumn';
import { Triangle } from '@/components/Triangle';
import { BROWN, cast, PINK } from '@/screens/tie-up/Frulan/look';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { Flanked, Ornament } from '@/screens/tie-up/shared/Ornament';
import { Section } from '@/screens/tie-up/shared/Section';
import { VideoBlock } from '@/screens/tie-up/shared/VideoBlock';
import { Color } from '@/theme/colors';

/**
 * The line has no width of its own and stretches between the two dots, which keep their size of 8.
 */
const Rule = () => (
  <RowColumn>
    <Ornament of={['dot', PINK]} size={8} />
    <View style={styles.rule} />
    <Ornament of={['dot', PINK]} size={8} />
  </RowColumn>
);

/**
 * `!!` turns an empty id into false, which draws nothing, where the bare string would be left as a
 * child of the section.
 */
export const SpotsVideo = ({ youtubeId }: { youtubeId: string }) => (
  <Section ground="#FFF3D1">
    <Rule />
    <Flanked of={['shell', '#F79BB8']} size={28}>
      <Centred role="heading" type="Sys/Headline1" color={BROWN}>
        {'カメじい（CV.浜野 渉）の\nオススメスポット紹介動画！'}
      </Centred>
    </Flanked>
    <Rule />
    <RowColumn style={styles.subheading}>
      <Ornament of={['wave', '#6FBFE4']} size={28} />
      <Centred type="Sys/Headline3" color={BROWN}>
        {'汐田家に居候中のカメじいが、\n大好きな潮見ヶ浦と白波岬をご案内！'}
      </Centred>
    </RowColumn>
    <RowColumn>
      <Ornament of={cast.elder} size={80} height={90} />
      <Triangle pointing="left" color={Color.GREY_50} width={10} height={14} />
      <View style={styles.speech}>
        <Centred type="Sys/Caption-Emphasis" color={BROWN} style={styles.lines}>
          {'わしのオススメを紹介するぞい。\nどこもフルランたちが\n大好きな場所なのじゃ！'}
        </Centred>
      </View>
    </RowColumn>
    {!!youtubeId && <VideoBlock videoId={youtubeId} proportion={358 / 200} inset={48} />}
  </Section>
);

/**
 * `speech` takes the width left over by the character and the triangle. It shares its `GREY_50`
 * with the triangle, so that the two look like one bubble.
 */
const styles = StyleSheet.create({
  rule: { flex: 1, height: 2, backgroundColor: PINK },
  subheading: { justifyContent: 'center', gap: 10 },
  speech: { flex: 1, padding: 14, borderRadius: 16, backgroundColor: Color.GREY_50 },
  lines: { lineHeight: 20 },
});
