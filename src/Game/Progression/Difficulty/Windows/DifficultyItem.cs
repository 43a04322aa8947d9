namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.SpritesUtils;

/// <summary>One level of difficulty on its sheet.</summary>
public sealed class DifficultyItem : Component, IInterfaceElement
{
    public Image? Icon { get; set; }

    public Label? TextName { get; set; }

    public Label? TextDesc { get; set; }

    public Button? BtnStarGame { get; set; }

    /// <summary>Covers a level that the job has not reached.</summary>
    public SceneObject? Lock { get; set; }

    /// <summary>Stamped on a level that the job has cleared.</summary>
    public SceneObject? PassMark { get; set; }

    public void ShowItem(int level, bool isUnlock, bool isPass)
    {
        // The first voice changes nothing, so it has no row of its own.
        GameDifficulty? row = level == 0 ? null : ConfigureManager.Instance.GetGameDifficulty(level);
        ConfirmBox.Write(TextName, LocalizationManager.Instance.GetString(row?.name ?? "difficultyLv0_name"));
        ConfirmBox.Write(TextDesc, LocalizationManager.Instance.GetString(row?.desc ?? "difficultyLv0_desc"));
        if (Icon is not null)
        {
            Icon.Sprite = SpritesLoader.Instance.GetSprite("Difficulty", $"nandu{level + 1}");
            Icon.Enabled = Icon.Sprite is not null;
        }

        BtnStarGame?.Object.SetActive(isUnlock);
        Lock?.SetActive(!isUnlock);
        PassMark?.SetActive(isPass);
    }

    /// <summary>Draws the eye to the level that is to be won next.</summary>
    public void PlayTipEffectAni() =>
        Object.ScaleTo(1.03f, 0.9f).SetEase(Ease.InOutSine).SetLoops(-1, backAndForth: true);
}
