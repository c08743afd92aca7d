import { brands, cardsOf } from '../brands';
import { drawCard } from '../content/drawCard';
import type { SandboxCopy } from '../SandboxCopy';

const resultType = 'tesselfinancial:result-type/credit-card';

/** The pictures of the cards, and the public web site's search for them. */
export function addCards(bank: SandboxCopy) {
  bank.http.get('/content/dam/tesselmobile/cards/:file', c => {
    const [id, number = '1'] = c.req.param('file').replace('.svg', '').split('-');
    const brand = brands.find(candidate => candidate.id === id);
    if (!brand) return c.notFound();
    return c.body(drawCard(brand, Number(number)), 200, {
      'content-type': 'image/svg+xml',
      'cache-control': 'max-age=3600',
    });
  });

  bank.http.post('/content/tesselfinancial/us/en/credit-card-sign-in-search.tfglobalsearch.json', async c => {
    const { keyword = '', searchCategory = [] } = await c.req.json();
    const wanted = searchCategory.find((category: { resultTypeTag?: string }) => category.resultTypeTag === resultType);
    const found = brands
      .flatMap(cardsOf)
      .filter(card => card.name.toLowerCase().includes(keyword.toLowerCase()))
      .slice(0, Number(wanted?.limit ?? 0));
    return c.json({
      keyword,
      totalResultsCount: found.length,
      searchCategory: [
        {
          resultTypeTag: resultType,
          resultsCount: found.length,
          result: found.map(card => ({
            title: card.name,
            thumbnailUrl: `/content${card.picture}`,
            learnMoreUrl: `${card.site}/`,
          })),
        },
      ],
    });
  });
}
