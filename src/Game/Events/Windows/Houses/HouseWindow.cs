namespace Dusmere.Game;

/// <summary>The inside of a house. Its close button and the back key end the visit.</summary>
public abstract class HouseWindow<T> : PromptWindow<T> where T : HousePrompt
{
    public virtual void Leave() => Prompt.Leave();

    protected static string Text(string key, params object[] arguments) =>
        TextForm.Fill(LocalizationManager.Instance.GetString(key), arguments);

    protected override void OnBack() => Leave();
}
