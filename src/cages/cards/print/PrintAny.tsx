/*
 * Loads the templates of a type and hands over to PrintBatch once there is at least one. Until
 * then the list shows its own state inside a frame whose print button is disabled, having neither
 * template nor ids.
 */
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PrintBatch } from './PrintBatch';
import { PrintFrame } from './PrintFrame';
import { useCardTemplates } from './useCardTemplates';

/** Prints many cards with any template of a type. */
export function PrintAny({ navigation, type }: { navigation: AppNavigation; type: string }) {
  const templates = useCardTemplates(type);
  // The choices made in PrintBatch live only while it is mounted, so they would be lost if the
  // rows became empty again.
  if (templates.rows.length > 0) return <PrintBatch navigation={navigation} templates={templates.rows} />;
  return (
    <PrintFrame ids={[]} navigation={navigation} template={null}>
      <PagedList empty="No templates yet!" list={templates} renderRow={() => null} />
    </PrintFrame>
  );
}
