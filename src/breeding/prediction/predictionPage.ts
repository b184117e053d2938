import { pagePolicy } from '#/core/pagePolicy';
import { buildSettings } from '#/platform/buildSettings';

const style = `
  body { width: 100%; margin: 0; font-family: sans-serif; color: #242424; }
  .box-solid { border: 1px solid #eee; }
  table { width: 100%; border-collapse: collapse; }
  .table > thead > tr > th, .table > tbody > tr > td { padding: 12px 14px; text-align: left; }
  th { width: 80%; font-size: 16px; }
  td { font-size: 14px; }
  .table-striped > tbody > tr:nth-of-type(odd) { background: #f9f9f9; }
`;

/** The page around the rows of a prediction. They hold what breeders have typed, so nothing in them may run. */
export function predictionPage(rows: string): string {
  const { bootstrapStyle, jqueryScript, bootstrapScript } = buildSettings;
  const scripts = [jqueryScript, bootstrapScript].filter((address) => address !== undefined);
  const policy = pagePolicy({ styles: bootstrapStyle, scripts });
  return `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta http-equiv="Content-Security-Policy" content="${policy}">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    ${bootstrapStyle ? `<link rel="stylesheet" href="${bootstrapStyle}">` : ''}
    ${scripts.map((address) => `<script defer src="${address}"></script>`).join('\n    ')}
    <style>${style}</style>
  </head>
  <body>
    <div class="box-solid">
      <table class="table table-striped">
        <thead><tr><th>Genes</th><th width="122">Percentage</th></tr></thead>
        <tbody>${rows}</tbody>
      </table>
    </div>
  </body>
</html>`;
}
