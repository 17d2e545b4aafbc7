/*
 * Lists the shops of one entry of STORES in a dialog, each with a link to its map page. It holds
 * no state: onClose goes to both the dialog and the close button, and the parent answers by
 * dropping the key it passed.
 */
import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { useGuardedLink } from '@/screens/campaign/useGuardedLink';
import { shopUrl, STORES, type StoreType } from '@/screens/campaign/VantrelJorve/family/stores';
import { LinkRow, Serif } from '@/screens/campaign/VantrelJorve/typography';
import { PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** The shops of one kind. It is open while it has a `type`. */
export const PrivateStoreModal = ({ type, onClose }: { type?: StoreType; onClose: () => void }) => {
  const openLink = useGuardedLink();
  // Without a type this is undefined, so `visible` turns false, the picture has no source and no
  // shop is drawn.
  const store = type && STORES[type];
  return (
    <Dialog visible={!!store} onClose={onClose} style={styles.card}>
      <Picture decorative source={store?.image} style={styles.picture} />
      {store?.items.map((shop) => (
        <View key={shop.name} style={styles.shop}>
          <Serif type="Caption2" color="GREY_700">
            {shop.title}
          </Serif>
          <Serif type="Headline1">{shop.name}</Serif>
          <Serif>{shop.addr}</Serif>
          <LinkRow
            text="Googleマップで見る"
            onPress={() => openLink(shopUrl(shop), 'private_store_link', { name: shop.name })}
          />
        </View>
      ))}
      <Touchable style={styles.close} onPress={onClose}>
        <Serif type="Body3">閉じる</Serif>
      </Touchable>
    </Dialog>
  );
};

/**
 * The picture's height follows its width: 311 wide gives 80. Each shop, the last included, has a
 * line beneath it, which also sets off the close button.
 */
const styles = createStyle({
  card: { borderRadius: 12 },
  picture: { width: '100%', aspectRatio: 622 / 160, ...PLACEHOLDER },
  shop: { gap: 6, padding: 20, borderBottomWidth: 1, borderColor: Color.GREY_200 },
  close: { alignItems: 'center', justifyContent: 'center', height: 52 },
});
