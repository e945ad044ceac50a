import { onDemand } from '~/component-library/icons/onDemand';
import { Add } from '../drawings/Add';
import { AddCircle } from '../drawings/AddCircle';
import { Check } from '../drawings/Check';
import { CheckCircle } from '../drawings/CheckCircle';
import { Filter } from '../drawings/Filter';
import { Search } from '../drawings/Search';
import { Sync } from '../drawings/Sync';
import { Tag } from '../drawings/Tag';
import { Visibility } from '../drawings/Visibility';
import { VisibilityOff } from '../drawings/VisibilityOff';

export const actionIcons = {
  add: Add,
  addCircle: AddCircle,
  bulkEdit_experiment: onDemand(
    async () => (await import('../drawings/BulkEditExperiment')).BulkEditExperiment,
  ),
  cancel: onDemand(async () => (await import('../drawings/Cancel')).Cancel),
  check: Check,
  checkCircle: CheckCircle,
  contentCopy: onDemand(async () => (await import('../drawings/ContentCopy')).ContentCopy),
  delete: onDemand(async () => (await import('../drawings/Delete')).Delete),
  download: onDemand(async () => (await import('../drawings/Download')).Download),
  exportCsv: onDemand(async () => (await import('../drawings/ExportCsv')).ExportCsv),
  filter: Filter,
  half: onDemand(async () => (await import('../drawings/Half')).Half),
  ignoreAction: onDemand(async () => (await import('../drawings/IgnoreAction')).IgnoreAction),
  link: onDemand(async () => (await import('../drawings/Link')).Link),
  longPress_experiment: onDemand(
    async () => (await import('../drawings/LongPressExperiment')).LongPressExperiment,
  ),
  pencil: onDemand(async () => (await import('../drawings/Pencil')).Pencil),
  remove: onDemand(async () => (await import('../drawings/Remove')).Remove),
  removeCircle: onDemand(async () => (await import('../drawings/RemoveCircle')).RemoveCircle),
  ruleChange: onDemand(async () => (await import('../drawings/RuleChange')).RuleChange),
  search: Search,
  share: onDemand(async () => (await import('../drawings/Share')).Share),
  split: onDemand(async () => (await import('../drawings/Split')).Split),
  sync: Sync,
  tag: Tag,
  undo: onDemand(async () => (await import('../drawings/Undo')).Undo),
  visibility: Visibility,
  visibilityOff: VisibilityOff,
};
