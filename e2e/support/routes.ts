import type { RouteControls } from '#/web/routeControls';
import type { Phone } from './phone';

type ShellWindow = Window & typeof globalThis & RouteControls;

/** The route on show and the navigators around it, the outermost first. */
export const shownRoutes = ({ page }: Phone) =>
  page.evaluate(() => (window as ShellWindow).shownRoutes());

export const routeNames = ({ page }: Phone) =>
  page.evaluate(() => (window as ShellWindow).routeNames());

export const linkableRoutes = ({ page }: Phone) =>
  page.evaluate(() => (window as ShellWindow).linkableRoutes());

/** `launch/login` gives `login`. */
export const routeName = (path: string) => path.slice(path.lastIndexOf('/') + 1);

export const waitForRoute = async (phone: Phone, path: string) => {
  try {
    await phone.page.waitForFunction(
      name => (window as Partial<ShellWindow>).shownRoutes?.().includes(name),
      routeName(path),
    );
  } catch {
    throw new Error(
      `${path} didn't open. A route inside a navigator is named with the way to it: launch/login`,
    );
  }
};

export const waitForFirstScreen = ({ page }: Phone) =>
  page.waitForFunction(() => {
    const shown = (window as Partial<ShellWindow>).shownRoutes?.().at(-1);
    return shown && shown !== 'appLoad';
  });

/** Opens a screen without the taps that lead to it. */
export const openRoute = async (phone: Phone, path: string, params?: object) => {
  await phone.page.evaluate(route => (window as ShellWindow).openRoute(route.path, route.params), {
    path,
    params,
  });
  await waitForRoute(phone, path);
};

export const markHome = ({ page }: Phone) =>
  page.evaluate(() => (window as ShellWindow).markHome());

/** Closes what was opened since `markHome`. */
export const goHome = async ({ page }: Phone) => {
  await page.evaluate(() => (window as ShellWindow).goHome());
  // Closing screens slide out.
  await page.waitForTimeout(400);
};
