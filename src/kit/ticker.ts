/** Calls back so many times a second, in step with the screen. Late ticks are dropped, never caught up in a burst. */
export function startTicker(perSecond: number, tick: (time: number) => void): () => void {
  const interval = 1000 / perSecond;
  let next = 0;
  let handle = requestAnimationFrame(function frame(time) {
    handle = requestAnimationFrame(frame);
    // A screen's frames come unevenly: one that is nearly due counts as due.
    if (time < next - 4) return;
    next = time - next > interval ? time + interval : next + interval;
    tick(time);
  });
  return () => cancelAnimationFrame(handle);
}
