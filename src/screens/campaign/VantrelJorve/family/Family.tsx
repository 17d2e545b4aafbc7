/*
 * Lays out the family section of the campaign page, from its gold head through riverside, library,
 * lessons and shopping; only the library block is written out here, with fixed text and no link or
 * state.
 */
import { Picture } from '@/components/pictures/Picture';
import { Lesson } from '@/screens/campaign/VantrelJorve/family/Lesson';
import { RiverSideActivity } from '@/screens/campaign/VantrelJorve/family/RiverSideActivity';
import { Shopping } from '@/screens/campaign/VantrelJorve/family/Shopping';
import { Band, Beside, SectionHead } from '@/screens/campaign/VantrelJorve/layout';
import { Heading, Paragraph, Serif } from '@/screens/campaign/VantrelJorve/typography';
import * as images from '@/utils/images';

export const Family = () => (
  <>
    <SectionHead
      picture={images.VANTRELJORVE_SECTION_FAMILY}
      title="Family"
      lead={'学びも、遊びも、歩いていける。\n子どもがのびのび育つ街。'}
      ground="GOLD_25"
      color="GOLD_100"
    />
    <RiverSideActivity />
    <Library />
    <Lesson />
    <Shopping />
  </>
);

/**
 * One size for both library pictures, so the two text columns beside them get the same width.
 */
const libraryPicture = (source: string) => <Picture decorative source={source} style={{ width: 190, height: 140 }} />;

/**
 * The sides are set by hand: right then left carries on the left, right, left of the three
 * riverside entries just above.
 */
const Library = () => (
  <Band>
    <Heading title="図書館でゆっくり" lead="タワーの敷地内に、本と出会える場所が生まれます。" />
    <Beside side="right" picture={libraryPicture(images.VANTRELJORVE_LIBRARY_OSAKA_LIB)}>
      <Serif type="Headline1">フェノウ図書館</Serif>
      <Paragraph>絵本から専門書までそろう市立図書館。週末のおはなし会は、小さな読書家でにぎわいます。</Paragraph>
    </Beside>
    <Beside side="left" picture={libraryPicture(images.VANTRELJORVE_LIBRARY_MACHI_LIB)}>
      <Serif type="Headline1">まちの本棚</Serif>
      <Serif type="Caption2" color="GOLD_100">
        学校図書館を一般に開放
      </Serif>
      <Paragraph>みんなで持ち寄った本に感想を添えて。一冊から、ご近所づきあいが始まります。</Paragraph>
    </Beside>
  </Band>
);
