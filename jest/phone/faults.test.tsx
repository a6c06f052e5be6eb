// The walk over the screens is worth only what it notices. These screens are faulty on purpose.
import type {ReactNode} from 'react';
import {View, type ViewStyle} from 'react-native';
import {host} from '@/platform/navigation';
import {launch} from './support/application';
import {finish} from './support/clock';
import {takeFaults} from './support/faults';

const styled = (style: object) => () => <View style={style as ViewStyle} />;

const FAULTY: [fault: string, Screen: () => ReactNode][] = [
  ['The text "0" outside <Text>', () => <View>{[].length && <View />}</View>],
  ["The browser's element <div>", () => <div />],
  ['The style whiteSpace: nowrap', styled({whiteSpace: 'nowrap'})],
  ['The style position: fixed', styled({position: 'fixed'})],
  ['The style width: 100vw', styled({width: '100vw'})],
  ['document is not defined', () => <View testID={document.title} />],
];

beforeAll(launch);

it.each(FAULTY)('notices: %s', async (name, Screen) => {
  host.registerScreen(name, () => Screen);
  const id = await finish(host.showModal({kind: 'screen', name}));
  await finish(host.dismissModal(id));
  expect(takeFaults().join()).toContain(name);
});
