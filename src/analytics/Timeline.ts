import type {Plugin} from './plugins';
import {type AnalyticsEvent, PluginType, UpdateType} from './types';

type Passed = AnalyticsEvent | undefined;

/** The plugins of a client by stage, and the way of an event through them. */
export class Timeline {
  plugins = new Map<PluginType, Plugin[]>();

  add(plugin: Plugin) {
    this.plugins.set(plugin.type, [...(this.plugins.get(plugin.type) ?? []), plugin]);
    plugin.update(UpdateType.initial);
  }

  apply(operation: (plugin: Plugin) => void) {
    for (const stage of this.plugins.values()) stage.forEach(operation);
  }

  process(event: AnalyticsEvent): Passed {
    const enriched = this.run(PluginType.enrichment, this.run(PluginType.before, event));
    this.run(PluginType.destination, enriched);
    return this.run(PluginType.after, enriched);
  }

  /** A plugin that returns nothing ends the stage. */
  private run(stage: PluginType, event: Passed): Passed {
    let passed = event;
    for (const plugin of this.plugins.get(stage) ?? []) passed &&= plugin.execute(passed);
    return passed;
  }
}
