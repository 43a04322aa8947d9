namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class UIPassShare
{
    /// <summary>For an opener that wants a picture of the run: no question stands behind the window, and none can be answered.</summary>
    public void ShowForPicture()
    {
        isJustShare = true;
        ((IPromptWindow)this).Bind(new ChapterClearPrompt());
        Object.Need<Button>("Book/BtnConfirm").Object.SetActive(false);
    }
}
