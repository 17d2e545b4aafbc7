/*
 * Supplies the English copy for the Dravel City stamp rally, and takes one text from the Japanese
 * section, so loading English also loads that Japanese module.
 */
import { wobe as japanese } from '@/i18n/ja/wobe';
import type { Messages } from '@/i18n/messages';

/**
 * Some entries are fragments meant to be read in sequence: itsName, wobe and dot give "Its name is
 * “Wobe Shopping Street.”" followed by a space. The full stop already sits inside the quotation
 * marks, which is why dot holds only a space. The space that ends timeProject keeps the label
 * apart from the dates after it. The marks ① to ③ in descParticipation refer to the lines of
 * stepByStepParticipation, so both must be renumbered together.
 */
export const wobe: Messages['wobe'] = {
  dravel: {
    viewPlan: 'See the detail',
    welcomeOsaka: 'Welcome to Osaka!',
    descOfOsaka:
      'Osaka is full of smiles\nand sights that only locals know.\nHave you heard of the shopping street connoisseurs love?',
    itsName: 'Its name is',
    wobe: '“Wobe Shopping Street.”',
    dot: ' ',
    descWobe: "It's worth a stop when you are in Osaka,\njust ten minutes from Osaka International Airport.",
    limitedTime: 'Limited Time',
    digitalStampRallyProject: 'Digital Stamp Rally Project',
    descProject:
      'Tour the spots of Dravel City,\ntake part in the digital stamp rally\nand enter the draw for local specialties!',
    timeProject: 'Duration: ',
    checkAllStore: 'Check all of the stores',
    descParticipation:
      'Post three reviews, ① to ③, at participating stores to enter the draw for Dravel City specialties.',
    stepByStepParticipation:
      '① Osaka International Airport or a museum\n② One store in Wobe Shopping Street\n③ Another store in Wobe Shopping Street',
    clickDetails: 'Click here for details',
    wantToKnowMore: 'Want to know more?',
    specialVideo: 'Special Video',
    descVideo: 'Discover more of the charms\nof Dravel City in this video.',
    whereToStartYourTour: 'Where to start your tour?',
    descTour1: 'Tour of Dravel City &\nWobe Shopping Street:\n5 model courses',
    descTour2: 'Recommended model courses are shown in the travel booklets!',
    descTour3: 'Every course includes stores of the stamp rally. Pick the one you like and enjoy exploring the area.',
    descApp: 'Outing and Trip Planning app',
    // A formal notice of the public programme, which exists in Japanese only.
    introduce: japanese.dravel.introduce,
  },
};
