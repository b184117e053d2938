/*
 * Merges the route tables of the resource modules into two: one answered without a sign-in, and
 * one whose handlers can rely on an account in their call. Which table a module is spread into
 * decides who can reach it.
 */
import type { OpenRoutes, Routes } from '../http/router';
import { accountRoutes } from './account';
import { attachmentRoutes } from './attachments';
import { breederRoutes } from './breeders';
import { cageRoutes } from './cages';
import { dashboardRoutes } from './dashboard';
import { farmRoutes } from './farms';
import { financeRoutes } from './finance';
import { geneticsRoutes } from './genetics';
import { healthRoutes } from './health';
import { importRoutes } from './imports';
import { kitRoutes } from './kits';
import { litterRoutes } from './litters';
import { pedigreeRoutes, publicPedigreeRoutes } from './pedigrees';
import { pictureRoutes } from './pictures';
import { planRoutes } from './plans';
import { reportRoutes } from './reports';
import { settingsRoutes } from './settings';
import { signInRoutes } from './signIn';
import { taskRoutes } from './tasks';
import { teamRoutes } from './team';
import { transferRoutes } from './transfers';

/** Answered without a sign-in. */
export const openRoutes: OpenRoutes = {
  ...signInRoutes,
  ...pictureRoutes,
  ...dashboardRoutes,
  ...publicPedigreeRoutes,
};

/**
 * Keys are a method and a path pattern. If two modules used the same key, the later spread would
 * silently replace the earlier handler, so keys must stay unique across the modules.
 */
export const routes: Routes = {
  ...accountRoutes,
  ...settingsRoutes,
  ...farmRoutes,
  ...teamRoutes,
  ...breederRoutes,
  ...transferRoutes,
  ...attachmentRoutes,
  ...importRoutes,
  ...litterRoutes,
  ...kitRoutes,
  ...taskRoutes,
  ...planRoutes,
  ...geneticsRoutes,
  ...pedigreeRoutes,
  ...cageRoutes,
  ...reportRoutes,
  ...financeRoutes,
  ...healthRoutes,
};
