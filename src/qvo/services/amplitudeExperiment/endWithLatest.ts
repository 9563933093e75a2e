/**
 * Holds the promise callbacks of one waiting call. Each call joins a shared queue and takes the
 * next number, and only the call with the highest number may empty that queue.
 */
interface Caller {
  resolve: () => void;
  reject: (error: unknown) => void;
}

/** Makes overlapping calls settle together, with the outcome of the latest one. */
export function endWithLatest<Argument>(
  start: (argument: Argument, isLatest: () => boolean) => Promise<void>,
): (argument: Argument) => Promise<void> {
  let latest = 0;
  let callers: Caller[] = [];

  return (argument) =>
    new Promise((resolve, reject) => {
      callers.push({ resolve, reject });
      const own = ++latest;
      const end = (tell: (caller: Caller) => void) => {
        // With calls 1 and 2 open, the end of 1 does nothing and its caller stays queued; the end
        // of 2 then settles both.
        if (own !== latest) return;
        const waiting = callers;
        callers = [];
        waiting.forEach(tell);
      };
      start(argument, () => own === latest).then(
        () => end((caller) => caller.resolve()),
        (error) => end((caller) => caller.reject(error)),
      );
    });
}
