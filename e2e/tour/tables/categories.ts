/*
 * Maps category screens and their settings to the visits of a tour, with either one visit or an
 * array of named variations per screen. A visit can set the user, experiment variants, route
 * parameters or an ordered list of steps that leads to the screen. Screens reached through another
 * one share the step constants below, so a changed path is corrected in one place. An entry with
 * `hosts` only describes what the screen contains, and the contained screens have entries of their
 * own.
 */
import { open, press, type Tour } from '../steps.ts';

/**
 * Serves both as direct `params` and as the argument of `open`, so the visits in both stacks show
 * the same category.
 */
const groceries = { transactionCategoryId: 'category_groceries', title: 'Groceries' };
const toGroceries = open('HomeStack_TransactionCategoryV2', groceries);
const settings = open('HomeStack_SettingsCategoriesAndTransactionRules');
const newCategory = open('HomeStack_SettingsNewCategory');
/**
 * The dot matches any single character, so a straight and a curly apostrophe both fit. Only the
 * start is anchored, so more text may follow.
 */
const own = press(/^Kids. Sports/);

export const tour: Tour = {
  HomeStack_TransactionCategoryV2: [
    { params: groceries },
    { name: 'income', params: { transactionCategoryId: 'category_income', title: 'Income' } },
    { name: 'no watchlist', variants: { 'watch-lists-rc1': 'off' }, params: groceries },
    { name: 'nothing linked', user: 'new@example.com', params: groceries },
  ],
  HomeStack_EarningsMetaCategoryV2: {},
  HomeStack_SpendingMetaCategoryV2: [
    {},
    { name: 'no refund banner', variants: { 'refund-spending-visualization': 'off' } },
  ],
  HomeStack_IgnoredMetaCategoryV2: {},
  HomeStack_TaxDeductibleMetaCategoryV2: {},
  HomeStack_ServiceTransactionsList: { params: { serviceId: 'service_amazon' } },
  Budget_TransactionCategoryV2: {
    steps: [open('AppModal_Budget'), open('Budget_TransactionCategoryV2', groceries)],
  },
  Budget_EarningsMetaCategoryV2: {
    steps: [open('AppModal_Budget'), open('Budget_EarningsMetaCategoryV2')],
  },
  AppModal_CategoryScreenSort: { steps: [toGroceries, open('AppModal_CategoryScreenSort')] },
  AppModal_TransactionCategoryOptions: { steps: [toGroceries, press('see more options')] },
  HomeStack_SettingsCategoriesAndTransactionRules: { hosts: 'the three tabs' },
  AppModal_SettingsCategoriesAndTransactionRules: { params: { mode: 'rules' } },
  SettingsCategoriesAndTransactionRules_ManageCategories: { steps: [settings] },
  SettingsCategoriesAndTransactionRules_ManageTransactionRules: [
    { steps: [settings, press('Rules')] },
    { name: 'none', user: 'new@example.com', steps: [settings, press('Rules')] },
  ],
  SettingsCategoriesAndTransactionRules_ManageTransactionTags: { steps: [settings, press('Tags')] },
  HomeStack_SettingsNewCategory: {},
  AppModal_SettingsNewCategory: {},
  HomeStack_SettingsEditCategory: { steps: [settings, own] },
  AppModal_SettingsEditCategory: {
    steps: [open('AppModal_SettingsCategoriesAndTransactionRules'), own],
  },
  AppModal_SettingsCategoryIcons: { steps: [newCategory, press(/^Icon, current/)] },
  AppModal_SettingsCategoryColor: { steps: [newCategory, press('Category Color')] },
};
