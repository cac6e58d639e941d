import type { PageReport } from './pageHelper.web';
import type { PageState, WebViewEvents, WebViewHandle, WebViewSource } from './webView.types';

/** One load, drawn as a frame of its own: so the browser's history stays as it is. */
export interface Load {
  id: number;
  source: WebViewSource;
  status: 'loading' | 'loaded' | 'failed';
}

interface Surroundings {
  events: () => WebViewEvents;
  draw: (load: Load) => void;
  run: (script: string) => void;
  canReach: (url: string) => Promise<boolean>;
}

const urlOf = (source: WebViewSource) => ('uri' in source ? source.uri : 'about:blank');

const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && /^https?:\/\//i.test(url) && URL.canParse(url);

/** The history and the events of a phone's web view, made from what the pages' helper reports. */
export const createTab = ({ events, draw, run, canReach }: Surroundings) => {
  let history: WebViewSource[] = [];
  let place = -1;
  let load: Load = { id: 0, source: { uri: '' }, status: 'loaded' };
  let hasHelper = false;
  let isStopped = false;

  const currentUrl = () => urlOf(history[place] ?? load.source);
  const state = (loading: boolean): PageState => ({
    url: currentUrl(),
    canGoBack: place > 0,
    canGoForward: place < history.length - 1,
    loading,
  });
  const change = (fields: Partial<Load>) => {
    load = { ...load, ...fields };
    draw(load);
  };
  const progress = (share: number) =>
    events().onLoadProgress?.({ progress: share, timeStamp: Date.now() });
  const isAllowed = (url: string) =>
    events().onShouldStartLoadWithRequest?.({ url, isTopFrame: true }) ?? true;

  const enter = (source: WebViewSource, replaces: boolean) => {
    if (replaces && place >= 0) {
      history[place] = source;
    } else {
      history = [...history.slice(0, place + 1), source];
      place += 1;
    }
  };

  const start = (source: WebViewSource, move: () => void) => {
    const url = urlOf(source);
    // A frame would run a "javascript:" address as the app, and hand other schemes to other programs.
    if (!isAllowed(url) || ('uri' in source && !isWebAddress(url))) return;
    isStopped = false;
    events().onLoadStart?.({ ...state(true), url });
    if (isStopped) return;
    move();
    hasHelper = false;
    change({ id: load.id + 1, source, status: 'loading' });
    events().onNavigationStateChange?.(state(true));
    progress(0.1);
  };
  const open = (source: WebViewSource, replaces = false) =>
    start(source, () => enter(source, replaces));
  const go = (steps: number) => {
    const source = history[place + steps];
    if (source) start(source, () => (place += steps));
  };

  const succeed = () => {
    change({ status: 'loaded' });
    const { injectedJavaScript } = events();
    if (injectedJavaScript) run(injectedJavaScript);
    progress(1);
    events().onLoad?.(state(false));
    events().onLoadEnd?.(state(false));
    events().onNavigationStateChange?.(state(false));
  };
  const fail = () => {
    let status: Load['status'] = 'failed';
    events().onError?.({
      url: currentUrl(),
      description: 'Network request failed',
      title: '',
      preventDefault: () => (status = 'loaded'),
    });
    change({ status });
    events().onLoadEnd?.(state(false));
    events().onNavigationStateChange?.(state(false));
  };

  /** A frame that couldn't load says that it has loaded, too. */
  const frameLoaded = async () => {
    const { id, source } = load;
    const isThere = hasHelper || 'html' in source || (await canReach(currentUrl()));
    if (id !== load.id) return;
    if (isThere || hasHelper) succeed();
    else fail();
  };

  const arrive = (url: string, status = 200) => {
    // A page that follows another in one frame was reached by a form; any other new address, by a redirect.
    const isSubmitted = hasHelper;
    hasHelper = true;
    if (isSubmitted) events().onLoadStart?.({ ...state(true), url });
    if (isSubmitted || url !== new URL(currentUrl()).href) {
      if (!isSubmitted && !isAllowed(url)) return go(-1);
      enter({ uri: url }, !isSubmitted);
      events().onNavigationStateChange?.(state(true));
    }
    if (status >= 400) events().onHttpError?.({ url, statusCode: status, description: '' });
    return progress(0.4);
  };

  /** `origin` is the browser's word on who reports: a page may name no address of another. */
  const hear = (report: PageReport, origin: string) => {
    const isOwn = (url: unknown) => isWebAddress(url) && new URL(url).origin === origin;
    if (report.kind === 'message' && typeof report.text === 'string') {
      events().onMessage?.({
        data: report.text,
        url: isOwn(currentUrl()) ? currentUrl() : origin,
      });
    } else if (report.kind === 'asks' && typeof report.url === 'string') {
      open({ uri: report.url }, report.replaces || report.url === currentUrl());
    } else if (report.kind === 'arrived' && isOwn(report.url)) {
      arrive(report.url, report.status);
    } else if (report.kind === 'moved' && isOwn(report.url)) {
      enter({ uri: report.url }, report.replaces);
      events().onNavigationStateChange?.(state(false));
    } else if (report.kind === 'parsed' && load.status === 'loading') {
      progress(0.7);
    } else if (report.kind === 'scrolled') {
      events().onScroll?.();
    }
  };

  const handle: WebViewHandle = {
    goBack: () => go(-1),
    goForward: () => go(1),
    reload: () => go(0),
    stopLoading: () => (isStopped = true),
    injectJavaScript: run,
  };

  return { handle, open, hear, frameLoaded };
};
