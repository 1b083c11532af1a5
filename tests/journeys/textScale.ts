/**
 * Runs in the page, before the app. A browser has no system text size, so this does what a phone does
 * with it: letters and lines grow by the scale, up to each text's `maxFontSizeMultiplier`, and nothing else.
 */
export function scaleText(scale: number) {
  type Fiber = {
    readonly type: unknown;
    readonly return: Fiber | null;
    readonly memoizedProps: { readonly maxFontSizeMultiplier?: number } | null;
  };

  const scaled = (size: string) => `calc(${size} * var(--text-scale, ${scale}))`;

  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    const sizes = /(?<=(?:font|font-size|line-height):)[\d.]+px/g;
    return insertRule.call(this, rule.replace(sizes, scaled), index);
  };

  // The limit never reaches the page, so it is read from the component that drew the element.
  function limitOf(element: HTMLElement) {
    const own: Fiber | undefined = Object.entries(element).find(entry =>
      entry[0].startsWith('__reactFiber'),
    )?.[1];
    for (let fiber = own?.return; fiber && typeof fiber.type !== 'string'; fiber = fiber.return) {
      const limit = fiber.memoizedProps?.maxFontSizeMultiplier;
      if (limit) return limit;
    }
    return undefined;
  }

  function grow(element: Node) {
    if (!(element instanceof HTMLElement)) return;
    const { style } = element;
    if (style.fontSize.endsWith('px')) style.fontSize = scaled(style.fontSize);
    if (style.lineHeight.endsWith('px')) style.lineHeight = scaled(style.lineHeight);
    const limit = limitOf(element);
    if (limit && limit < scale && !style.getPropertyValue('--text-scale')) {
      style.setProperty('--text-scale', String(limit));
    }
  }

  function growAll(node: Node) {
    grow(node);
    node.childNodes.forEach(growAll);
  }

  new MutationObserver(changes => {
    for (const { target, addedNodes } of changes) {
      grow(target);
      addedNodes.forEach(growAll);
    }
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['style'] });
}
