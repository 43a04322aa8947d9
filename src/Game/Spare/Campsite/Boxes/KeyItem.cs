namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A hero's key on its peg, with how much of his box has been collected.</summary>
public sealed class KeyItem : Component, IInterfaceElement
{
    public Button Btn { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    /// <summary>Behind the chosen key.</summary>
    public Image OutLight { get; set; } = null!;

    public LocalizedText KeyNameText { get; set; } = null!;

    public Label KeyNumText { get; set; } = null!;

    public Label HasUnlockNumInfoText { get; set; } = null!;

    /// <summary>When it is full, the advanced box brings something new.</summary>
    public Slider RepeatProgress { get; set; } = null!;

    /// <summary>The job.</summary>
    public int Type { get; private set; }

    public void Show(int type, int boxLevel)
    {
        Type = type;
        string? hero = ConfigureManager.Instance.GetPlayerConfig(type)?.name;
        Icon.Sprite = hero is null ? null : RunIcons.Find("ShopItemImages", hero + "Key");
        KeyNameText.SetTextByKey(hero is null ? "" : hero + "Box");
        Fresh(boxLevel);
    }

    public void Fresh(int boxLevel)
    {
        var accounts = AccountDataManager.Instance;
        var (owned, all) = KeyBoxes.GetUnlockInfo(Type, boxLevel);
        KeyNumText.Text = $"x{accounts.GetKeyNum()}";
        HasUnlockNumInfoText.Text = $"{LocalizationManager.Instance.GetString("UIHasUnlcok")} {owned}/{all}";
        RepeatProgress.Object.SetActive(boxLevel == StarBoxLogicManager.AdvancedLevel);
        RepeatProgress.Value = (accounts.GetJob(Type)?.boxItemRepeatNum ?? 0) / (float)StarBoxLogicManager.RepeatLimit;
    }
}
