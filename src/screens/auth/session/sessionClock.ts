/** What comes before a session's end, and how many milliseconds before it. */
const steps = [
  { name: 'extend', before: 90_000 },
  { name: 'warn', before: 60_000 },
] as const;

export type SessionStep = (typeof steps)[number]['name'] | 'end';

/**
 * Tells the steps towards a session's end by two clocks. The one on the wall can be set back, the other
 * stands still while the phone sleeps, so whichever is first counts. Sleep holds timers back as well:
 * `check` has to be called as soon as the app is in front again.
 */
export function sessionClock(onStep: (step: SessionStep) => void) {
  let end = 0;
  let steadyEnd = 0;
  let toldSteps = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function stop() {
    clearTimeout(timer);
    end = 0;
  }

  function check() {
    clearTimeout(timer);
    if (!end) return;
    const remaining = Math.min(end - Date.now(), steadyEnd - performance.now());
    if (remaining <= 0) {
      stop();
      return onStep('end');
    }

    const upcoming = steps.slice(toldSteps);
    const due = upcoming.filter(({ before }) => before >= remaining);
    toldSteps += due.length;
    timer = setTimeout(check, remaining - (upcoming[due.length]?.before ?? 0));
    for (const { name } of due) onStep(name);
  }

  return {
    /** Starts anew with a lifetime that counts from `since`. An unreadable one is over at once. */
    restart({ lifetime, since }: { readonly lifetime: number; readonly since: number }) {
      end = since + (lifetime || 0);
      steadyEnd = performance.now() + Math.min(lifetime || 0, end - Date.now());
      toldSteps = 0;
      check();
    },
    stop,
    check,
  };
}
