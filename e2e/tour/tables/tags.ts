/*
 * Opens the tag screens with fixed parameters, and reaches the colour choice through the create
 * sheet, which is why both share `create`.
 */
import { open, press, type Tour } from '../steps.ts';

const create = { openedFrom: 'Settings' };

export const tour: Tour = {
  HomeStack_TransactionTagDetails: { params: { transactionTagId: 'tag_sam_kids' } },
  AppModal_TransactionTagCreateModal: { params: create },
  AppModal_TransactionTagEditModal: { params: { id: 'tag_sam_kids' } },
  AppModal_SettingsTagColor: {
    steps: [open('AppModal_TransactionTagCreateModal', create), press('Select tag color')],
  },
};
