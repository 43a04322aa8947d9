namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

// How the HUD comes in: props first, then the fighters' plates, then their buffs, and with that the battle opens.
public partial class BattleUINew
{
    private PlayerTurnUI? banner;

    /// <summary>The props around the stage, in the order in which they pop up.</summary>
    public List<SceneObject> Props { get; set; } = [];

    private void HideAllBattleUi()
    {
        var events = EventCenter.instance;
        events.Raise(new BattleUiEventHidePlayerInfo());
        events.Raise(new BattleUiEventHidePlayerBuff());
        events.Raise(new BattleUiEventHideMonsterInfo());
        events.Raise(new BattleUiEventHideMonsterBuff());
        events.Raise(new BattleUiEventHideMonsterName());
        Props.ForEach(static prop => prop.SetActive(false));
    }

    private IEnumerator<Wait> ExcuteAppearAniList()
    {
        var events = EventCenter.instance;
        yield return Wait.Seconds(0.25f / BattleAnimData.Haste);
        for (int i = 0; i < Props.Count; i++)
        {
            Props[i].PopUp(delay: i * 0.03f);
        }

        events.Raise(new BattleUiEventShowPlayerInfo());
        events.Raise(new BattleUiEventShowMonsterInfo());
        events.Raise(new BattleUiEventShowMonsterName());
        yield return Wait.Seconds(0.15f / BattleAnimData.Haste);
        events.Raise(new BattleUiEventShowPlayerBuff());
        events.Raise(new BattleUiEventShowMonsterBuff());
        yield return Wait.Seconds(0.15f / BattleAnimData.Haste);
        if (Battle.IsSetUp)
        {
            BattleOpening.Open(Battle);
            isStale = true;
        }
    }
}
