let resolveReady: () => void;

/** Resolves when the attribution service has started; a link that needs it waits for this. */
export const singularReady = new Promise<void>((resolve) => {
  resolveReady = resolve;
});

export const markSingularReady = (): void => resolveReady();
