/** The longest time between two frames while something happens, in milliseconds. */
export async function longestFrame(page, act) {
  await page.evaluate(() => {
    const frames = [];
    let last;
    const next = (now) => {
      // The first frame only sets the start: frames at 0, 16 and 50 ms leave the gaps 16 and 34.
      if (last !== undefined) frames.push(now - last);
      last = now;
      window.frame = requestAnimationFrame(next);
    };
    window.frameTimes = frames;
    window.frame = requestAnimationFrame(next);
  });
  await act();
  const frames = await page.evaluate(() => {
    cancelAnimationFrame(window.frame);
    return window.frameTimes;
  });
  // Without a single gap this is -Infinity, so act has to last several frames.
  return Math.max(...frames);
}
