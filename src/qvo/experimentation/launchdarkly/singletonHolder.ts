/** Holds at most one instance, so that a second one is never made by mistake. */
export function LDClientSingletonHolderFactory<Instance>({
  onTeardownHandler,
}: { onTeardownHandler?: (instance: Instance) => Promise<void> } = {}) {
  // Wrapped in an object, so that an instance which is itself undefined or null still counts as
  // set.
  let held: { instance: Instance } | undefined;

  return {
    get: (): Instance => {
      if (!held) throw new Error('unsafe access to instance prior to being set was detected');
      return held.instance;
    },
    set: (instance: Instance): Instance => {
      if (held) {
        throw new Error('attempted to set singleton instance after it was already set');
      }
      held = { instance };
      return instance;
    },
    isSet: () => held !== undefined,
    teardown: async () => {
      if (!held) return;
      const { instance } = held;
      // Cleared before the handler is awaited: from here on isSet is false, and a second teardown
      // finds nothing to close twice.
      held = undefined;
      await onTeardownHandler?.(instance);
    },
  };
}
