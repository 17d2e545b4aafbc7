import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Switch } from '@/components/forms/Switch';
import { Text } from '@/components/Text';
import { RowGroup } from '@/screens/settings/parts/RowGroup';
import { rowStyles } from '@/screens/settings/parts/SettingItem';

export const SwitchRow = (props: ComponentProps<typeof Switch>) => (
  <RowGroup>
    <View style={rowStyles.row}>
      <Text type="Sys/Body3" color="GREY_900" style={rowStyles.fill}>
        {props.label}
      </Text>
      <Switch {...props} />
    </View>
  </RowGroup>
);
