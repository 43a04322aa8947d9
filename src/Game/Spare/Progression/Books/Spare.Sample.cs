namespace Dusmere.Game;

internal sealed class UIIllustratedBookSample : BookSample<UIIllustratedBook>;

internal sealed class UICardBookPanelSample : BookSample<UIIllustratedBook>
{
    protected override void Fill(UIIllustratedBook window) => window.OnBtnCards();
}

internal sealed class UIMonsterBookPanelSample : BookSample<UIIllustratedBook>
{
    protected override void Fill(UIIllustratedBook window) => window.OnBtnMonsters();
}

internal sealed class UIStarItemBookPanelSample : BookSample<UIIllustratedBook>
{
    protected override void Fill(UIIllustratedBook window) => window.OnBtnStarItems();
}

internal sealed class UIStarItemBookSample : BookSample<UIStarItemBook>;
