import type * as phone from '@/platform/addresses';

export const getLaunchingAddress: typeof phone.getLaunchingAddress = async () => location.href;

/**
 * A browser opens an address by loading the page anew. (expo-linking would tell of the page's own address again
 * whenever a frame or an extension sends the window a message.)
 */
export const onAddress: typeof phone.onAddress = () => () => undefined;
