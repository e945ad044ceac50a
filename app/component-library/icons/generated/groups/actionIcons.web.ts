/*
 * Maps the Android variant's action keys to drawings for web, in two ways. Ten drawings are
 * imported statically and placed in the map as they are, so they load together with this module.
 * The others go through drawOnDemand with an async loader, which lets the bundler split them into
 * separate chunks.
 */
import { drawOnDemand } from '../../drawOnDemand';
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

/**
 * Each async loader awaits the module and returns its named export, so the promise resolves to the
 * drawing itself and not to the module object. To make an entry eager, add a static import and
 * replace the whole drawOnDemand call; leaving the dynamic import beside a static one would gain
 * nothing, since the module is already loaded.
 */
export const actionIcons = {
  add: Add,
  addCircle: AddCircle,
  bulkEdit_experiment: drawOnDemand(
    async () => (await import('../drawings/BulkEditExperiment')).BulkEditExperiment,
  ),
  cancel: drawOnDemand(async () => (await import('../drawings/Cancel')).Cancel),
  check: Check,
  checkCircle: CheckCircle,
  contentCopy: drawOnDemand(async () => (await import('../drawings/ContentCopy')).ContentCopy),
  delete: drawOnDemand(async () => (await import('../drawings/Delete')).Delete),
  download: drawOnDemand(async () => (await import('../drawings/Download')).Download),
  exportCsv: drawOnDemand(async () => (await import('../drawings/ExportCsv')).ExportCsv),
  filter: Filter,
  half: drawOnDemand(async () => (await import('../drawings/Half')).Half),
  ignoreAction: drawOnDemand(async () => (await import('../drawings/IgnoreAction')).IgnoreAction),
  link: drawOnDemand(async () => (await import('../drawings/Link')).Link),
  longPress_experiment: drawOnDemand(
    async () => (await import('../drawings/LongPressExperiment')).LongPressExperiment,
  ),
  pencil: drawOnDemand(async () => (await import('../drawings/Pencil')).Pencil),
  remove: drawOnDemand(async () => (await import('../drawings/Remove')).Remove),
  removeCircle: drawOnDemand(async () => (await import('../drawings/RemoveCircle')).RemoveCircle),
  ruleChange: drawOnDemand(async () => (await import('../drawings/RuleChange')).RuleChange),
  search: Search,
  share: drawOnDemand(async () => (await import('../drawings/Share')).Share),
  split: drawOnDemand(async () => (await import('../drawings/Split')).Split),
  sync: Sync,
  tag: Tag,
  undo: drawOnDemand(async () => (await import('../drawings/Undo')).Undo),
  visibility: Visibility,
  visibilityOff: VisibilityOff,
};
