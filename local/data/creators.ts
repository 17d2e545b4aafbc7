/*
 * Gives each person of the tables a creator page, except the `OTHER_AUTHORS` and people with a
 * `blocked` tie. Subject and channel follow from the place in the filtered list, follower numbers
 * from the person's id, so adding or removing somebody moves the subjects of all who come after.
 */
import { TRAVELLERS } from './crowd';
import { CREATORS, PEOPLE, type Person } from './people';
import { randomFrom } from './random';
import { text, type Text } from './text';

/** Somebody with a creator page. */
export interface Creator {
  person: Person;
  tag: Text;
  /**
   * Null where the subject has no text of its own, as with the photo spots.
   */
  bio: Text | null;
  /** The name of their video channel. */
  youtube: string;
  followers: Record<'youtube' | 'instagram' | 'twitter' | 'tiktok', number>;
}

/** They make playlists without being creators: with three social accounts, with one and with none. */
export const OTHER_AUTHORS = TRAVELLERS.filter(({ name }) => ['のんびり旅', 'Mia', 'rin_trip'].includes(name));

/** The video channels of the first creators, in their order. */
const CHANNELS = ['TOBISU LIFE', 'mokuri vlog', 'ソヴァンティチャンネル', 'ピレル'];

/**
 * Dealt out in turn: the sixth creator has the first subject again.
 */
const SUBJECTS: [tag: Text, bio: Text | null][] = [
  [
    text('街歩きと暮らし', 'City walks and daily life'),
    text(
      '週末ごとに知らない駅で降りています。\n歩いて見つけた、また行きたい場所だけをまとめました。',
      'Every weekend I get off at a station I don’t know.\nThese are the places I would go back to.',
    ),
  ],
  [
    text('カフェ・喫茶店', 'Cafés and coffee houses'),
    text(
      '年間300軒。長居したくなるお店をさがしています。',
      'Three hundred cafés a year, in search of the ones to stay in.',
    ),
  ],
  [
    text('ひとり旅', 'Solo travel'),
    text('電車とバスで行ける、静かなところが好きです。', 'I like quiet places that a train or a bus goes to.'),
  ],
  [text('写真スポット', 'Photo spots'), null],
  [
    text('食べ歩き', 'Eating around'),
    text('行列よりも、地元の人が通うお店。', 'Where the locals eat, not where the queue is.'),
  ],
];

export const INFLUENCERS: Creator[] = PEOPLE.filter(
  (person) => !OTHER_AUTHORS.includes(person) && !person.ties.includes('blocked'),
).map((person, index) => {
  const random = randomFrom(person.id * 7);
  // Up to 400,000 for `CREATORS` and 30,000 for the rest. Each call draws anew, so the four
  // networks get separate numbers.
  const count = () => random.whole(800, CREATORS.includes(person) ? 400_000 : 30_000);
  const [tag, bio] = SUBJECTS[index % SUBJECTS.length]!;
  // The first four creators take the names in `CHANNELS`. After them only every fourth has a
  // channel, at index 5, 9 and so on, named after the person.
  return {
    person,
    tag,
    bio,
    youtube: CHANNELS[index] ?? (index % 4 === 1 ? `${person.name} ch.` : ''),
    followers: { youtube: count(), instagram: count(), twitter: count(), tiktok: count() },
  };
});

/**
 * Without an id, or with that of somebody who has no page, the result is undefined.
 */
export const findCreator = (userId?: number) => INFLUENCERS.find(({ person }) => person.id === userId);
