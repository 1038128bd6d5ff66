/*
 * Creates a form's store and actions once and offers them to the fields below through two
 * contexts. FormScopeContext carries the store itself, so a field can follow just its own value,
 * while FormContextProvider publishes the whole state to those who want all of it. Form reads only
 * the changed flag and the header options, which it feeds to the header hook; the handlers it gets
 * back join the actions.
 */
import isEqual from 'lodash/isEqual';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';
import { createFormActions } from './createFormActions';
import { FormContextProvider } from './FormContextProvider';
import type { FormProps } from './FormProps';
import { createFormStore, FormScopeContext, useStoreState } from './formStore';
import { FormHeaderTypes } from './header/FormHeaderTypes';
import { useFormHeader } from './header/useFormHeader';
import { buildInitialChangeset } from './quarvelFormReducer';
import type { FormValues } from './types';
import type { Constraints } from './validation/types';

/**
 * One shared object: a new one per draw would change the context value each time.
 */
const noValues: FormValues = {};
const identityKeys = ['id', 'type'];

function useFormEngine(props: FormProps) {
  const { initialValues = noValues, initialChangesetValues = identityKeys } = props;
  const dispatch = useAppDispatch();
  // The actions are built once but must see current props such as onSubmit, so they read them
  // through this ref, refreshed after every commit.
  const latestProps = useRef(props);
  useLayoutEffect(() => {
    latestProps.current = props;
  });
  // Runs on the first draw only; later initialValues do not replace what the store holds.
  const [engine] = useState(() => {
    const store = createFormStore({
      values: initialValues,
      changeset: buildInitialChangeset(initialValues, initialChangesetValues),
      errors: {},
      isDirty: false,
      hasChanged: false,
      headerOptions: {},
    });
    const actions = createFormActions(
      store,
      () => latestProps.current,
      (config) => dispatch(showPrompt(config)),
    );
    return { store, actions };
  });
  return engine;
}

/** Checks again when the constraints change after a failed submit. */
function useRecheck({ store, actions }: ReturnType<typeof useFormEngine>, validations?: Constraints) {
  const previous = useRef(validations);
  useEffect(() => {
    // Compared by content, so equal rules written inline do not cause a check on each draw.
    const hasNewRules = !isEqual(previous.current, validations);
    previous.current = validations;
    if (hasNewRules && store.getState().isDirty) actions.validate();
  }, [store, actions, validations]);
}

export function Form(props: FormProps) {
  const {
    headerType = FormHeaderTypes.Default,
    overrideHasChanged,
    disableHeader,
    onExit,
    fieldTypes,
  } = props;
  const engine = useFormEngine(props);
  const { store, actions } = engine;
  useRecheck(engine, props.validations);

  const hasChanged = useStoreState(store, (state) => state.hasChanged);
  const headerProps = useStoreState(store, (state) => state.headerOptions);
  const [onScroll, onSubHeaderLayout, onTitleLayout] =
    useFormHeader({
      type: headerType,
      headerProps,
      hasChanged: overrideHasChanged || hasChanged,
      onExit,
      disabled: disableHeader,
    }) ?? [];
  // The animated modal's scroll handler is withheld from the content, which then finds no onScroll
  // among the actions.
  const contentScroll = headerType === FormHeaderTypes.AnimatedModal ? undefined : onScroll;

  // Memoised because a new scope draws each of its readers again.
  const scope = useMemo(
    () => ({
      store,
      actions: { ...actions, onScroll: contentScroll, onSubHeaderLayout, onTitleLayout },
      fieldTypes,
    }),
    [store, actions, contentScroll, onSubHeaderLayout, onTitleLayout, fieldTypes],
  );
  return (
    <FormScopeContext value={scope}>
      <FormContextProvider
        scope={scope}
        initialValues={props.initialValues ?? noValues}
        watchValues={props.watchValues}
      >
        {props.children}
      </FormContextProvider>
    </FormScopeContext>
  );
}
