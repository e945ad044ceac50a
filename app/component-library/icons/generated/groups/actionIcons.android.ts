/*
 * Maps action icon keys to drawings for Android. Every entry hands drawOnDemand a synchronous
 * loader that requires one drawing module and picks its named export. Importing the map therefore
 * evaluates none of the drawings by itself. The web variant exposes the same keys, so a key added
 * or renamed here has to change there too.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * A lookup such as actionIcons.longPress_experiment leads to the LongPressExperiment module and
 * then to its export of that name; the _experiment suffix stays in the key but becomes part of the
 * Pascal-case drawing name. The key delete is a reserved word, which is fine as a property but
 * needs renaming when destructured into a variable. Keep the require paths as literal strings,
 * because the bundler resolves them at build time.
 */
export const actionIcons = {
  add: drawOnDemand<DrawingProps>(() => require('../drawings/Add').Add),
  addCircle: drawOnDemand<DrawingProps>(() => require('../drawings/AddCircle').AddCircle),
  bulkEdit_experiment: drawOnDemand<DrawingProps>(
    () => require('../drawings/BulkEditExperiment').BulkEditExperiment,
  ),
  cancel: drawOnDemand<DrawingProps>(() => require('../drawings/Cancel').Cancel),
  check: drawOnDemand<DrawingProps>(() => require('../drawings/Check').Check),
  checkCircle: drawOnDemand<DrawingProps>(() => require('../drawings/CheckCircle').CheckCircle),
  contentCopy: drawOnDemand<DrawingProps>(() => require('../drawings/ContentCopy').ContentCopy),
  delete: drawOnDemand<DrawingProps>(() => require('../drawings/Delete').Delete),
  download: drawOnDemand<DrawingProps>(() => require('../drawings/Download').Download),
  exportCsv: drawOnDemand<DrawingProps>(() => require('../drawings/ExportCsv').ExportCsv),
  filter: drawOnDemand<DrawingProps>(() => require('../drawings/Filter').Filter),
  half: drawOnDemand<DrawingProps>(() => require('../drawings/Half').Half),
  ignoreAction: drawOnDemand<DrawingProps>(() => require('../drawings/IgnoreAction').IgnoreAction),
  link: drawOnDemand<DrawingProps>(() => require('../drawings/Link').Link),
  longPress_experiment: drawOnDemand<DrawingProps>(
    () => require('../drawings/LongPressExperiment').LongPressExperiment,
  ),
  pencil: drawOnDemand<DrawingProps>(() => require('../drawings/Pencil').Pencil),
  remove: drawOnDemand<DrawingProps>(() => require('../drawings/Remove').Remove),
  removeCircle: drawOnDemand<DrawingProps>(() => require('../drawings/RemoveCircle').RemoveCircle),
  ruleChange: drawOnDemand<DrawingProps>(() => require('../drawings/RuleChange').RuleChange),
  search: drawOnDemand<DrawingProps>(() => require('../drawings/Search').Search),
  share: drawOnDemand<DrawingProps>(() => require('../drawings/Share').Share),
  split: drawOnDemand<DrawingProps>(() => require('../drawings/Split').Split),
  sync: drawOnDemand<DrawingProps>(() => require('../drawings/Sync').Sync),
  tag: drawOnDemand<DrawingProps>(() => require('../drawings/Tag').Tag),
  undo: drawOnDemand<DrawingProps>(() => require('../drawings/Undo').Undo),
  visibility: drawOnDemand<DrawingProps>(() => require('../drawings/Visibility').Visibility),
  visibilityOff: drawOnDemand<DrawingProps>(() => require('../drawings/VisibilityOff').VisibilityOff),
};
