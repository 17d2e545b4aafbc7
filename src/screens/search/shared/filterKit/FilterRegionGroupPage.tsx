import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Header } from '@/components/headers/Header';
import { ArrowRightIcon } from '@/components/icons';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { getRegionGroups } from '@/screens/search/shared/filterKit/regionGroups';
import { useFlow, type AnyFlow } from '@/screens/search/shared/filterKit/useFlow';
import { createStyle, useTheme } from '@/theme/theme';

/** The groups of prefectures; each leads to its areas. */
export const FilterRegionGroupPage = ({ flow }: { flow: AnyFlow }) => {
  const styles = useStyles();
  const { log, open } = useFlow(flow);
  return (
    <Page scroll safe="both" header={<Header title={Translator.t('search.near.areaSelection')} />}>
      {getRegionGroups().map((group) => (
        <Touchable
          key={group.id}
          style={styles.row}
          onPress={() => {
            log?.('region_grp', { id: group.id });
            open('filter-area', group);
          }}
        >
          <View style={styles.names}>
            <Text type="Sys/Headline3" color="GREY_900">
              {group.name}
            </Text>
            <Text type="Sys/Caption" color="GREY_700">
              {/* Without a blank after the commas a line of Latin names would break within a name. */}
              {group.regionsText.replace(/,(?=[A-Z])/g, ',\u200b')}
            </Text>
          </View>
          <ArrowRightIcon style={styles.arrow} />
        </Touchable>
      ))}
    </Page>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      marginLeft: 16,
      paddingVertical: 14,
      paddingRight: 16,
      borderBottomWidth: 1,
      borderColor: color.GREY_200,
    },
    names: { flex: 1, gap: 2 },
    arrow: { width: 16, color: color.GREY_600 },
  });
};
