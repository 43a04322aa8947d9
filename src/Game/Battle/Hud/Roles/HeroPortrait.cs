/*
 * Shows the hero's class seal and opens his properties window on a click, unless the player is
 * busy. The window takes its own seal from the same lookup.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The hero's seal in the corner; a click on it opens his properties.</summary>
public sealed class HeroPortrait : BattleHudPart
{
    public Image Face { get; set; } = null!;

    /// <summary>
    /// The sprite's name is the job's enum name in lower case: Alchemist looks for "alchemist".
    /// </summary>
    public static Sprite? SealOf(HeroData hero) => SpriteSets.Current.Find("icon", ((Job_Type)hero.job).ToString().ToLowerInvariant());

    /// <summary>
    /// Looked up only while there is no sprite, so a lookup that found nothing is tried again at
    /// the next refresh.
    /// </summary>
    public override void Refresh(BattleDataCenter battle) => Face.Sprite ??= SealOf(battle.BattleDataPlayer.heroData);

    public static void OnBtnPlayerProperties()
    {
        if (!HudHint.IsPlayerBusy)
        {
            PopupWindowManager.Instance.showPopupWindow<BattleRolePropertiesWindow>();
        }
    }

    protected override void OnCreated() => Get<Button>()!.Click.Add(OnBtnPlayerProperties);
}
