// Which styles a phone refuses or ignores, although a browser draws them.
import {processColor, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

const KNOWN: Record<string, unknown> = jest.requireActual(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

const CHOICES: Record<string, unknown[]> = {
  alignItems: ['flex-start', 'flex-end', 'center', 'stretch', 'baseline'],
  display: ['none', 'flex', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
  position: ['absolute', 'relative', 'static'],
  textAlign: ['auto', 'left', 'right', 'center', 'justify'],
};
const LENGTH =
  /^((min|max)?(width|height)|top|left|right|bottom|margin.*|padding.*|flexBasis|.*gap)$/i;
const NUMBER = /^(fontSize|lineHeight|letterSpacing|opacity|zIndex|flex|border.*Width)$/;

function isAccepted(name: string, value: unknown): boolean {
  if (!KNOWN[name] || Number.isNaN(value)) return false;
  if (CHOICES[name]) return CHOICES[name].includes(value);
  if (LENGTH.test(name)) return typeof value !== 'string' || /^(auto|-?[\d.]+%)$/.test(value);
  if (NUMBER.test(name)) return typeof value === 'number';
  return !/color$/i.test(name) || processColor(value as string) != null;
}

export const styleFaults = (style: unknown): string[] =>
  Object.entries(StyleSheet.flatten(style as StyleProp<ViewStyle>) ?? {})
    .filter(([name, value]) => value != null && !isAccepted(name, value))
    .map(([name, value]) => `The style ${name}: ${value}`);
