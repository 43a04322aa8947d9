/*
 * Fills the hero's side of a level-up from the prompt and lets the life bar grow from the old
 * value to the new. The window that holds the page calls Show and fills Offers itself.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>The left page of every level-up: the hero, his new level, and his life as it grows. The offers go on the right.</summary>
public sealed class LevelUpPage : Component, IInterfaceElement
{
    private const float GrowthDelay = 0.5f;
    private const float GrowthTime = 0.5f;

    public LocalizedText Title { get; set; } = null!;

    public Image Hero { get; set; } = null!;

    public Label Level { get; set; } = null!;

    public Slider Life { get; set; } = null!;

    public Label LifeDesc { get; set; } = null!;

    public Label AddMaxHp { get; set; } = null!;

    public Label PsionicNum { get; set; } = null!;

    /// <summary>Each item is an <see cref="UpdateAwardItem"/>.</summary>
    public UIContainer Offers { get; set; } = null!;

    public void Show(LevelUpPrompt prompt)
    {
        var (level, job) = (prompt.Data, PlayerData.Instance.Job);
        AudioManager.Shot("shengji");
        Title.SetTextByKey("HeroLevelup", level.lvlUpId);
        Hero.Sprite = job.GetHeroPicture();
        Level.Text = $"{level.lvlUpId}";
        AddMaxHp.Text = $"+{level.addHp}";
        // The whole row goes, not just the label, when the level adds no maximum life.
        AddMaxHp.Object.Parent!.SetActive(level.addHp != 0);
        PsionicNum.Text = $"+{level.psionicNum}";
        PsionicNum.Object.Parent!.SetActive(JobDataExtern.isNecromancer(job));

        var (before, after, most) = prompt.Life;
        // Draws the old life at once, since the tween waits half a second before it moves the bar.
        ShowLife(0);
        Tweens.Run(GrowthTime, ShowLife).SetDelay(GrowthDelay).SetTarget(this);

        // Share runs from 0 to 1. From 52 to 64 of 80, a share of 0.3 gives 55.6: the bar stands
        // at 0.695 and the label, which drops the fraction, reads 55/80.
        void ShowLife(float share)
        {
            float life = float.Lerp(before, after, share);
            Life.Value = life / most;
            LifeDesc.Text = $"{(int)life}/{most}";
        }
    }
}
