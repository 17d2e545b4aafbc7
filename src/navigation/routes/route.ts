import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export interface Route<Params> {
  /** Fetches the screen when it is first opened. */
  load: () => Promise<ComponentType>;
  /** The stack's default is a horizontal push with the back swipe on. */
  options?: NativeStackNavigationOptions | ((params: Params) => NativeStackNavigationOptions);
  /** Tells two screens of this name apart. Without it the open one is returned to, and takes the new parameters. */
  getId?: (params: Params) => string;
  /** The bottom tabs are hidden while this screen is in front. */
  hidesTabBar?: true;
}

/** One area's share of the route table. */
export type Routes<ParamList> = { [Name in keyof ParamList]: Route<ParamList[Name]> };

/** A group of prefectures, as the region-group screens hand it to the area screens. */
export interface RegionGroup {
  id: string;
  name: string;
  regionsText: string;
}
