import { Translator } from '@/i18n/Translator';
import { ClearSaveButton } from '@/screens/search/shared/ClearSaveButton';
import { AreaSelectPanel } from '@/screens/search/shared/filterKit/AreaSelectPanel';
import { FiltermainTemplate } from '@/screens/search/shared/filterKit/FiltermainTemplate';
import { GenreContainer, RatingContainer } from '@/screens/search/shared/filterKit/containers';
import { PilvoOverview, VisitedOverview } from '@/screens/search/shared/filterKit/overviews';
import { useEditing } from '@/screens/search/shared/filterKit/useEditing';
import { useFlow, type AnyFlow } from '@/screens/search/shared/filterKit/useFlow';
import { LeftCloseHeader } from '@/screens/search/shared/LeftCloseHeader';

export const FilterMain = ({ flow }: { flow: AnyFlow }) => {
  const { overview } = useFlow(flow).list;
  const editing = useEditing(flow);
  return (
    <FiltermainTemplate
      saving={editing.saving}
      Header={<LeftCloseHeader title={Translator.t('general.term.filter')} />}
      Overview={overview === 'pilvo' ? <PilvoOverview /> : overview && <VisitedOverview order={overview} />}
      GenreSelectPanel={<GenreContainer flow={flow} />}
      GoogleMapRatingPanel={!flow.withoutRating && <RatingContainer flow={flow} />}
      AreaSelectPanel={<AreaSelectPanel flow={flow} />}
      SaveClearButton={<ClearSaveButton {...editing} />}
    />
  );
};
