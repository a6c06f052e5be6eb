// Hands an address to the system: a web page, another application, a phone call.
import {Linking} from 'react-native';

// Addresses that run script, read local data or reach into other applications. They may come from
// what other users wrote.
const REFUSED = ['javascript:', 'data:', 'vbscript:', 'file:', 'blob:', 'intent:'];

function isRefused(url: string): boolean {
  try {
    return REFUSED.includes(new URL(url).protocol);
  } catch {
    return true;
  }
}

export async function canOpen(url: string): Promise<boolean> {
  return !isRefused(url) && Linking.canOpenURL(url);
}

/** Rejects when the address is refused or nothing on the device opens it. */
export async function open(url: string): Promise<void> {
  if (isRefused(url)) throw new Error('This address may not be opened');
  await Linking.openURL(url);
}
