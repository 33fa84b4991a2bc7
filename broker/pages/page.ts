const STYLE = `
  body { margin: 0; padding: 20px; font: 15px/1.55 Montserrat, system-ui, sans-serif; color: #25303c; background: #fff; }
  h1 { font-size: 20px; line-height: 1.3; }
  h2 { font-size: 16px; margin: 24px 0 4px; }
  p { margin: 0 0 12px; }
`;

export const page = (title: string, content: string) => `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}</style>
<h1>${title}</h1>
${content}
</html>`;
