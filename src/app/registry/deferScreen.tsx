// A screen whose code is loaded when the screen is first needed. Over a weak connection that may
// fail; then the user can try again, and each opening does so by itself. If her own try fails too, a new
// version may have taken the code's place.
import {use, useReducer} from 'react';
import {Notice} from '@/components/placeholders/Notice';
import type {ScreenComponent} from '@/platform/navigation/types';
import {restartIfOutdated} from '@/platform/restart';

/** Gives the component, at once where its code comes with the application itself. */
export type LoadScreen = () => ScreenComponent | Promise<ScreenComponent>;

/** Starts to load at once. While the code is on its way, the screen suspends. */
export function deferScreen(load: LoadScreen): ScreenComponent {
  let Loaded: ScreenComponent | undefined;
  let loading: Promise<void> | undefined;

  function start(onMissing = async () => {}) {
    const screen = load();
    if (!(screen instanceof Promise)) {
      Loaded = screen;
      return;
    }
    loading = screen.then(
      component => {
        Loaded = component;
      },
      async () => {
        await onMissing();
        loading = undefined;
      },
    );
  }

  start();
  if (Loaded) return Loaded;

  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each screen id.
  function DeferredScreen(props: {componentId: string}) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    if (!Loaded && loading) use(loading);
    if (Loaded) return <Loaded {...props} />;
    const retry = () => {
      start(restartIfOutdated);
      redraw();
    };
    return (
      <Notice
        title="Chưa mở được trang này"
        text="Mẹ kiểm tra kết nối mạng rồi thử lại nhé!"
        button="Thử lại"
        onPress={retry}
      />
    );
  }
  return Object.assign(DeferredScreen, {
    loading() {
      if (!Loaded && !loading) start();
      return Loaded ? undefined : loading;
    },
  });
}
