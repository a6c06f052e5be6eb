// Hands an address to the system: a web page, another application, a phone call.
import {Linking} from 'react-native';

// Addresses that run script or read local data; they may come from what other users wrote.
const REFUSED = ['javascript:', 'data:', 'vbscript:', 'file:', 'blob:'];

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
