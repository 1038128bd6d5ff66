import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import type { FormFieldConfig } from './FormFieldConfig';
import { FormGroupLeaf } from './FormGroupLeaf';
import { FormGroupTitle } from './FormGroupTitle';
import { getNodeId } from './formGroupStyles';
import { GroupColumn } from './GroupColumn';
import { useShowContentToAudience } from './useShowContentToAudience';

export interface FormGroupProps {
  field: FormFieldConfig;
  /** 0 for the node that a screen passes in. */
  depth?: number;
  /** The wizard's step, from 1, when the tree is one. */
  currentStep?: number;
  hideTitle?: boolean;
  addGutters?: boolean;
  lowOpacityDependsOn?: boolean;
  highlightedBackground?: boolean;
  /** The form's scroll view: lets the group come into view that the screen was opened for. */
  scrollRef?: RefObject<ScrollView | null>;
  formId?: string;
}

/** Draws a tree of fields described as data. */
export function FormGroup(props: FormGroupProps) {
  const { field } = props;
  if (field.type === 'group' && field.children) return <Group {...props} members={field.children} />;
  if (field.type === 'searchFilterComponent') return null;
  return (
    <FormGroupLeaf
      field={field}
      addGutters={props.addGutters}
      lowOpacityDependsOn={props.lowOpacityDependsOn}
      formId={props.formId}
    />
  );
}

function Group({
  field,
  members,
  depth = 0,
  currentStep,
  hideTitle,
  highlightedBackground,
  scrollRef,
  formId,
}: FormGroupProps & { members: FormFieldConfig[] }) {
  const isShown = useShowContentToAudience(field.audienceFiltering);
  const nodeId = getNodeId(field.fieldId, formId);
  return (
    <GroupColumn
      nodeId={nodeId}
      formId={formId}
      isHighlighted={Boolean(field.highlighted || highlightedBackground)}
      memberNames={members.map(({ name }) => name)}
      scrollRef={scrollRef}
    >
      <FormGroupTitle
        label={hideTitle || !isShown ? undefined : field.label}
        nodeId={nodeId}
        depth={depth}
        currentStep={currentStep}
        addGutters={field.addGutters}
      />
      {isShown &&
        members.map((child, index) => (
          <FormGroup
            key={`${child.name}-${index}`}
            field={child}
            depth={depth + 1}
            currentStep={currentStep}
            scrollRef={scrollRef}
            formId={formId}
            addGutters={field.addGutters}
            lowOpacityDependsOn={child.lowOpacityDependsOn}
            highlightedBackground={field.highlighted}
          />
        ))}
    </GroupColumn>
  );
}
