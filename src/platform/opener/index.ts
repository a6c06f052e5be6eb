// Hands an address to the system: a web page, another application, a phone call.
import {Linking} from 'react-native';

// Addresses that run script, read local data or reach into other applications. They may come from
// what other users wrote.
const REFUSED = ['javascript:', 'data:', 'vbscript:', 'file:', 'blob:', 'intent:'];

/** What is opened is the address as it was judged: systems read some texts in two ways. */
function accepted(url: string): string | undefined {
  try {
    const {protocol, href} = new URL(url);
    return REFUSED.includes(protocol) ? undefined : href;
  } catch {
    return undefined;
  }
}

export async function canOpen(url: string): Promise<boolean> {
  const address = accepted(url);
  return address !== undefined && Linking.canOpenURL(address);
}

/** Rejects when the address is refused or nothing on the device opens it. */
export async function open(url: string): Promise<void> {
  const address = accepted(url);
  if (!address) throw new Error('This address may not be opened');
  await Linking.openURL(address);
}
