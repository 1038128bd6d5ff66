/*
 * Draws a touchable around its children that reports a click and then runs the effect the document
 * names. The settings are checked first and may turn the kind into `noop`; the press then goes
 * through the offline check and, unless it is offline guarded, the `ActionGuard`. Effects from the
 * table run at once. An app action is kept in `due` until the host's `AppActions` part has loaded
 * and hands over its functions.
 */
import { Suspense, useContext, useState } from 'react';
import { EventedTouchableOpacity, useOfflineGuardedCallback } from '@/components';
import { useToast } from '@/navigation/toast/ToastProvider';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppStore } from '@/store/react';
import { isPlainObject } from '@/utils/objects';
import { ActionGuard } from '../ActionGuard';
import type { TemplateProps } from '../components/TemplateProps';
import { type AppActions, hostParts, isAppAction } from '../hostParts';
import { useRenderer } from '../MarketingContext';
import { effects, type Settings } from './effects';

interface Config {
  action: string;
  actionConfig: Settings;
  eventID: string;
  eventData: Settings;
}

const hitSlop = { left: 10, right: 10, top: 8, bottom: 8 };
/**
 * Without an object as `actionConfig` these two run as `noop`. An empty object is enough for
 * `openUrl`, which can still fall back to the page's `linkUrl`.
 */
const needSettings = ['openUrl', 'prefilledSearchFilterNavigate'];

/** The click that is reported. A sponsor's page may name the event of its own links. */
function getClick(
  { action, actionConfig, eventID, eventData = actionConfig }: Partial<Config>,
  params: Settings,
) {
  // For links the page's `ctaEventId` wins over the document's `eventID`, and its `pageName` over
  // one in the event data; other kinds ignore both.
  const isLink = action === 'openUrl';
  const data = isPlainObject(eventData) ? eventData : undefined;
  return {
    eventID: String((isLink && params.ctaEventId) || eventID || `marketing_${action}`),
    eventData: isLink && params.pageName ? { ...data, pageName: params.pageName } : data,
  };
}

/** Runs an effect from the document's own table, or one that the app's upper layers hand over. */
function useEffects() {
  const [state, dispatch] = useRenderer();
  const navigation = useSafeNavigation();
  const store = useAppStore();
  const { queueToast } = useToast();
  // The function is wrapped in an object because React would call a bare function given to
  // `setDue` as an updater.
  const [due, setDue] = useState<{ run(actions: AppActions): unknown }>();
  const run = (kind: string, settings: Settings) => {
    if (isAppAction(kind)) return setDue({ run: (actions) => actions[kind](settings) });
    // Own entries only, so a kind such as `constructor` finds nothing on the prototype and does
    // nothing.
    if (Object.hasOwn(effects, kind))
      return effects[kind](settings, { navigation, state, dispatch, store, queueToast });
  };
  return { run, due, onDone: () => setDue(undefined) };
}

export function MarketingAction({ config = { action: 'noop' }, children }: TemplateProps<Config>) {
  const { action = 'noop', actionConfig } = config;
  const settings = isPlainObject(actionConfig) ? actionConfig : {};
  // `settings` is the same object as `actionConfig` only if that was a plain object. The click
  // below still reports the original `action`, not `noop`.
  const kind = settings === actionConfig || !needSettings.includes(action) ? action : 'noop';
  const [{ params }] = useRenderer();
  const guard = useContext(ActionGuard);
  const { run, due, onDone } = useEffects();
  const isOfflineGuarded = settings.offlineGuarded === true;
  const press = useOfflineGuardedCallback(
    () => (isOfflineGuarded ? run(kind, settings) : guard?.(() => run(kind, settings))),
    { showGenericOfflineNotice: true, audience: { offlineUser: isOfflineGuarded } },
  );
  return (
    <>
      <EventedTouchableOpacity
        {...getClick({ ...config, action }, params)}
        hitSlop={hitSlop}
        onPress={() => press()}
      >
        {children}
      </EventedTouchableOpacity>
      {due && (
        <Suspense>
          <hostParts.AppActions
            onReady={(actions) => {
              // Clearing `due` unmounts this part; the closure still holds the action, which runs
              // right after.
              onDone();
              guard?.(() => due.run(actions));
            }}
          />
        </Suspense>
      )}
    </>
  );
}
