import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const actionIcons = {
  add: onDemand<DrawingProps>(() => require('../drawings/Add').Add),
  addCircle: onDemand<DrawingProps>(() => require('../drawings/AddCircle').AddCircle),
  bulkEdit_experiment: onDemand<DrawingProps>(
    () => require('../drawings/BulkEditExperiment').BulkEditExperiment,
  ),
  cancel: onDemand<DrawingProps>(() => require('../drawings/Cancel').Cancel),
  check: onDemand<DrawingProps>(() => require('../drawings/Check').Check),
  checkCircle: onDemand<DrawingProps>(() => require('../drawings/CheckCircle').CheckCircle),
  contentCopy: onDemand<DrawingProps>(() => require('../drawings/ContentCopy').ContentCopy),
  delete: onDemand<DrawingProps>(() => require('../drawings/Delete').Delete),
  download: onDemand<DrawingProps>(() => require('../drawings/Download').Download),
  exportCsv: onDemand<DrawingProps>(() => require('../drawings/ExportCsv').ExportCsv),
  filter: onDemand<DrawingProps>(() => require('../drawings/Filter').Filter),
  half: onDemand<DrawingProps>(() => require('../drawings/Half').Half),
  ignoreAction: onDemand<DrawingProps>(() => require('../drawings/IgnoreAction').IgnoreAction),
  link: onDemand<DrawingProps>(() => require('../drawings/Link').Link),
  longPress_experiment: onDemand<DrawingProps>(
    () => require('../drawings/LongPressExperiment').LongPressExperiment,
  ),
  pencil: onDemand<DrawingProps>(() => require('../drawings/Pencil').Pencil),
  remove: onDemand<DrawingProps>(() => require('../drawings/Remove').Remove),
  removeCircle: onDemand<DrawingProps>(() => require('../drawings/RemoveCircle').RemoveCircle),
  ruleChange: onDemand<DrawingProps>(() => require('../drawings/RuleChange').RuleChange),
  search: onDemand<DrawingProps>(() => require('../drawings/Search').Search),
  share: onDemand<DrawingProps>(() => require('../drawings/Share').Share),
  split: onDemand<DrawingProps>(() => require('../drawings/Split').Split),
  sync: onDemand<DrawingProps>(() => require('../drawings/Sync').Sync),
  tag: onDemand<DrawingProps>(() => require('../drawings/Tag').Tag),
  undo: onDemand<DrawingProps>(() => require('../drawings/Undo').Undo),
  visibility: onDemand<DrawingProps>(() => require('../drawings/Visibility').Visibility),
  visibilityOff: onDemand<DrawingProps>(() => require('../drawings/VisibilityOff').VisibilityOff),
};
