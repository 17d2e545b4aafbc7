/*
 * Shows two interviews with residents, each a portrait beside a quote and a link to the shop it
 * mentions. Text and shop name are constants, while the spot's id comes from the store by the
 * entry's `field`, and useOpenSpot opens it.
 */
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Band, Beside, Rule } from '@/screens/campaign/VantrelJorve/layout';
import { useOpenSpot } from '@/screens/campaign/VantrelJorve/panels';
import { LinkRow, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { useAppSelector } from '@/store/hooks';
import { VANTRELJORVE_INTERVIEW_ARDINE, VANTRELJORVE_INTERVIEW_BRASKO } from '@/utils/images';

/**
 * `field` leads to a bare id, not to a spot record, so the shop's name has to be written here and
 * must agree with the spot that the id points to. The event differs per entry, since no params are
 * sent to tell the two apart.
 */
const INTERVIEWS = [
  {
    family: 'アーディン',
    portrait: VANTRELJORVE_INTERVIEW_ARDINE,
    text: '日曜の朝は、川沿いを歩いてから「喫茶 かわせみ」へ。厚切りトーストと店主との世間話が、ふたりの楽しみです。',
    shop: '喫茶 かわせみ',
    field: 'singleInterviewSpot1id',
    event: 'castry_interview1',
  },
  {
    family: 'ブラスコ',
    portrait: VANTRELJORVE_INTERVIEW_BRASKO,
    text: '越してきた日に入った「酒場 ひとやすみ」で、最初のご近所さんができました。人の温かさが、この街の魅力ですね。',
    shop: '酒場 ひとやすみ',
    field: 'singleInterviewSpot2id',
    event: 'castry_interview2',
  },
] as const;

export const Interview = () => {
  const data = useAppSelector((state) => state.vantrelJorve);
  const openSpot = useOpenSpot();
  // The link shows even while its id is missing, as its text doesn't depend on the store.
  // Portraits alternate by position, the first left and the second right.
  return (
    <Band>
      <SubHeading lead="おすすめスポットや好きなところは？">ジョルヴにお住まいの方にインタビュー！</SubHeading>
      {INTERVIEWS.map(({ family, portrait, text, shop, field, event }, index) => (
        <Beside
          key={family}
          side={index % 2 ? 'right' : 'left'}
          picture={<Picture decorative source={portrait} style={{ width: 140, height: 180, ...PLACEHOLDER }} />}
        >
          <Serif type="Body3">{`${family}さんご夫婦`}</Serif>
          <Rule source={require('@/assets/images/campaign/interview-line.png')} height={4} />
          <Serif type="Body3">{text}</Serif>
          <LinkRow text={`${shop} を見る`} Icon={ArrowRightIcon} onPress={() => openSpot(data[field], event)} />
        </Beside>
      ))}
    </Band>
  );
};
