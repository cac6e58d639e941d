/** An arc of an ellipse in degrees, clockwise from the right; starts with its first point. */
export function arc(
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  from: number,
  to: number,
): string {
  const steps = Math.ceil(Math.abs(to - from) / 90);
  const step = ((to - from) / steps) * (Math.PI / 180);
  const reach = (4 / 3) * Math.tan(step / 4);
  const at = (x: number, y: number) => `${(cx + rx * x).toFixed(3)} ${(cy + ry * y).toFixed(3)}`;
  let angle = from * (Math.PI / 180);
  let path = at(Math.cos(angle), Math.sin(angle));
  for (let i = 0; i < steps; i++) {
    const end = angle + step;
    const [c1, s1, c2, s2] = [Math.cos(angle), Math.sin(angle), Math.cos(end), Math.sin(end)];
    path += `C${at(c1 - reach * s1, s1 + reach * c1)} ${at(c2 + reach * s2, s2 - reach * c2)} ${at(c2, s2)}`;
    angle = end;
  }
  return path;
}
