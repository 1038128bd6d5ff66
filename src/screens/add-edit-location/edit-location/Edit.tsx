import { useRouteParams } from '@/navigation/useRouteParams';
import { editLocationView } from '@/services/analytics/eventNames';
import { useFocus } from '../wizard/FocusedScreenContext';
import { useStepView } from '../wizard/useStepView';
import { EditForm } from './EditForm';
import { ReportForm } from './ReportForm';

/** Changes a place that is listed, or reports it for removal. */
export function Edit() {
  const { location, editMode } = useRouteParams<'Edit'>();
  useFocus('Edit');
  useStepView(editLocationView, { locationType: location?.type, editType: editMode });
  if (!location) return null;
  return editMode === 'flag' ? (
    <ReportForm key={location.id} location={location} />
  ) : (
    <EditForm key={location.id} location={location} />
  );
}
