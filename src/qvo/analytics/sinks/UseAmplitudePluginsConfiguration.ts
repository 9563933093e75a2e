import type { AmplitudePlugin } from '@qvo/services/amplitude/contract';

type AddPlugin = (plugin: AmplitudePlugin) => void;

let add: AddPlugin | undefined;
const waiting: AmplitudePlugin[] = [];

/** Takes plugins for the analytics client, whether or not it has started. */
export const UseAmplitudePluginsConfiguration = {
  setAddPlugin(addPlugin: AddPlugin): void {
    add = addPlugin;
    for (let plugin = waiting.pop(); plugin; plugin = waiting.pop()) addPlugin(plugin);
  },

  addPlugin(plugin: AmplitudePlugin): void {
    if (add) add(plugin);
    else waiting.push(plugin);
  },
};
