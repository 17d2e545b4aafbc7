/*
 * The ticket button with its look, label and target fixed, so it takes no props.
 * `useOpenIslandPage` supplies the press: it logs `click_bus_ticket`, then opens the
 * `velora/bus-ticket` screen.
 */
import { TicketIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { colors } from '@/screens/tie-up/shared/islandColors';
import { useOpenIslandPage } from '@/screens/tie-up/shared/useOpenIslandPage';
import { WideButton } from '@/screens/tie-up/shared/WideButton';

export const KeltoBusTicketButton = () => {
  const open = useOpenIslandPage();
  return (
    <WideButton
      filled
      hasArrow
      Icon={TicketIcon}
      text={Translator.t('campaign.velora.keltoBusHowToBuyBtn')}
      color={colors.bus}
      onPress={() => open('velora/bus-ticket')}
    />
  );
};
