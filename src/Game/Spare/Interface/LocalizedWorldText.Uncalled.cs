namespace Dusmere.Game;

public sealed partial class LocalizedWorldText
{
    /// <summary>The page shown of a text with pages.</summary>
    public int currPage { get; private set; } = 1;

    /// <summary>Shows the next page, after the last one the first again.</summary>
    public void UpdatePage()
    {
        currPage = currPage >= Layout.PageCount ? 1 : currPage + 1;
        Layout.Page = currPage;
    }
}
