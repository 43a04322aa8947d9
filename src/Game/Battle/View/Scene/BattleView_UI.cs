/*
 * Raises strike commands with an amount of zero as events, so that listeners show current values.
 * ViewStage.Init calls init, which draws the starting values and from then on answers each
 * BattleEventUIFresh with FreshUI, until ViewStage.Destroy ends the listening. Most commands go
 * through Show, which gives them a view mode and captured battle data.
 */
namespace Dusmere.Game;

/// <summary>Makes the HUD draw its values anew, by commands that change nothing and are never applied.</summary>
public sealed class BattleView_UI
{
    private readonly EventSubscriptions listening = new(EventCenter.instance);

    private static BattleDataCenter Battle => BattleDataCenter.Instance;

    public static void SetDefaultUI()
    {
        Show(new StrikeCommandChangeMaxHealth(isPlayer: true, isTargetSelf: true, 0), ECmdView.REFRESH);
        Show(new StrikeCommandManaCost(isPlayer: true, isTargetSelf: true, 0), ECmdView.REFRESH);
        Show(new StrikeCommandActionChange(isPlayer: true, isTargetSelf: true, 0, isSetValue: false), ECmdView.REFRESH);
        Show(new StrikeCommandChangeMaxHealth(isPlayer: false, isTargetSelf: true, 0), ECmdView.REFRESH);
        Show(new StrikeCommandManaCost(isPlayer: false, isTargetSelf: true, 0), ECmdView.REFRESH);
        Show(new StrikeCommandDizznessChange(isPlayer: false, isTargetSelf: true, 0, isFromAttack: false), ECmdView.REFRESH);
        Show(new StrikeCommandActionChange(isPlayer: false, isTargetSelf: true, 0, isSetValue: false), ECmdView.REFRESH);
    }

    /// <summary>After a rebirth or a skill, which change values past the replay.</summary>
    public static void FreshUI()
    {
        // These commands bypass Show: the action points travel in m_UIDisplayValue, read from the
        // role at this moment, and no battle data is captured.
        bool[] sides = [true, false];
        foreach (bool isPlayer in sides)
        {
            Battle.Events.RaiseGuarded(new StrikeCommandActionChange(isPlayer, isTargetSelf: true, 0, isSetValue: false)
            {
                isDirectlyRise = true,
                m_UIDisplayValue = Battle.GetTargetRole(isPlayer).Action,
            });
        }

        foreach (bool isPlayer in sides)
        {
            Show(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf: true, 0), ECmdView.REFRESH);
            Show(new StrikeCommandManaCost(isPlayer, isTargetSelf: true, 0), ECmdView.ANIMATIONG);
        }

        // Only the monster's dizziness is refreshed, as in SetDefaultUI.
        Show(new StrikeCommandDizznessChange(isPlayer: false, isTargetSelf: true, 0, isFromAttack: false), ECmdView.ANIMATIONG);
    }

    public void init()
    {
        listening.Add<BattleEventUIFresh>(_ => FreshUI());
        SetDefaultUI();
    }

    /// <summary>
    /// The subscription sits on the shared EventCenter; left in place, it would run FreshUI for a
    /// battle that is over.
    /// </summary>
    public void Destroy() => listening.RemoveAll();

    private static void Show(BaseBattleStrikeCommand command, ECmdView how)
    {
        command.eCmdView = how;
        // Captured anew for each command, just before it is raised, so that it reflects the battle
        // as it is now.
        command.CapturedBattleData = new CapturedBattleData(Battle, null, []);
        Battle.Events.RaiseGuarded(command);
    }
}
