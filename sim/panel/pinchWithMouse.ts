/** How far from the pointer each finger comes down. */
const REACH = 50;

/**
 * With Shift held, the mouse is two fingers on either side of where it is pressed. They part as it moves to the right, and
 * close as it moves to the left.
 */
export function pinchWithMouse(app: Window & typeof globalThis): void {
  let pinch: { target: EventTarget; x: number; y: number; marks: HTMLElement[] } | undefined;

  function touch(type: 'touchstart' | 'touchmove' | 'touchend', { clientX }: MouseEvent) {
    if (!pinch) return;
    const { target, x, y, marks } = pinch;
    const reach = Math.max(REACH + clientX - x, 2);
    const changedTouches = marks.map((mark, identifier) => {
      const at = identifier ? x + reach : x - reach;
      mark.style.translate = `${at}px ${y}px`;
      return { identifier, target, clientX: at, clientY: y, pageX: at, pageY: y };
    });
    const touches = type === 'touchend' ? [] : changedTouches;
    // Not every desktop browser can make a `TouchEvent`.
    const event = new app.UIEvent(type, { bubbles: true, cancelable: true });
    target.dispatchEvent(Object.assign(event, { touches, targetTouches: touches, changedTouches }));
  }

  function fingerMark(): HTMLElement {
    const mark = app.document.body.appendChild(app.document.createElement('div'));
    mark.style.cssText =
      'position: fixed; top: -16px; left: -16px; width: 32px; height: 32px; border-radius: 50%; background: #20242c40; pointer-events: none';
    return mark;
  }

  const onMouse = (
    type: 'mousedown' | 'mousemove' | 'mouseup',
    hear: (event: MouseEvent) => void,
  ) =>
    app.addEventListener(
      type,
      (event) => {
        const { shiftKey, target, clientX: x, clientY: y } = event;
        if (type === 'mousedown' && shiftKey && target)
          pinch ??= { target, x, y, marks: [fingerMark(), fingerMark()] };
        if (!pinch) return;
        event.stopImmediatePropagation();
        hear(event);
      },
      true,
    );

  onMouse('mousedown', (event) => {
    touch('touchstart', event);
    touch('touchmove', event);
  });
  onMouse('mousemove', (event) => touch('touchmove', event));
  onMouse('mouseup', (event) => {
    touch('touchend', event);
    for (const mark of pinch?.marks ?? []) mark.remove();
    pinch = undefined;
  });
}
