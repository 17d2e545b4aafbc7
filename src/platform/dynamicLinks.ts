import { getLaunchingAddress, onAddress } from '@/platform/addresses';
import { setting } from '@/platform/config';

interface DynamicLink {
  /** The address to open. */
  url: string;
}

/** Such links have a domain of their own and name the address to open in their query. Undefined for all others. */
export function readDynamicLink(address: string | null): DynamicLink | undefined {
  const domain = setting('DYNAMIC_LINK_DOMAIN');
  if (!domain || !address?.toLowerCase().startsWith(`https://${domain.toLowerCase()}/`)) return;
  return { url: new URL(address).searchParams.get('link') || address };
}

/** The dynamic link that started the app. */
export const getInitialLink = async () => readDynamicLink(await getLaunchingAddress());

/** Dynamic links that arrive while the app runs. */
export const onLink = (listener: (link: DynamicLink) => void): (() => void) =>
  onAddress((address) => {
    const link = readDynamicLink(address);
    if (link) listener(link);
  });
