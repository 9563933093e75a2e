let handlers: (() => void)[] = [];

const handleKey = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') handlers.at(-1)?.();
};

/** In a browser the Escape key acts as hardware Back. */
export const takeSystemBack = (handleBack: () => void) => {
  if (handlers.length === 0) window.addEventListener('keydown', handleKey);
  handlers = [...handlers, handleBack];
  return () => {
    handlers = handlers.filter((handler) => handler !== handleBack);
    if (handlers.length === 0) window.removeEventListener('keydown', handleKey);
  };
};
