import {type ComponentType, useEffect, useState} from 'react';

/** A heavy component that few screens show; its code comes when the first of them does. */
export type LateComponent<Props> = {
  load: () => Promise<ComponentType<Props>>;
  /** For when a weak connection does not bring it. */
  substitute: ComponentType<Props>;
  loaded?: ComponentType<Props>;
};

/** Nothing while the code is on its way. Each block that finds it missing asks for it anew. */
export function useLateComponent<Props>(
  late: LateComponent<Props>,
): ComponentType<Props> | undefined {
  const [Content, setContent] = useState(() => late.loaded);
  useEffect(() => {
    if (late.loaded) return;
    late.load().then(
      component => {
        late.loaded = component;
        setContent(() => component);
      },
      () => setContent(() => late.substitute),
    );
  }, [late]);
  return Content;
}
