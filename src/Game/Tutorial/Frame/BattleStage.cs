namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.Guide.UI;
using Dusmere.QellData;

/// <summary>A stage in a battle that can be won, with the hero's cards in a known order. A defeat begins it anew.</summary>
public abstract class BattleStage : GuideStage
{
    /// <summary>How many of the player's turns have begun.</summary>
    protected int round { get; private set; }

    protected abstract GridData Cell { get; }

    public override void Init()
    {
        base.Init();
        round = 0;
        BattleInitializeManager.isPlayerRandomInitCard = PlayerAI.IsRandomDrawCard = false;
        On<BattleEventBattleInited>(_ => Raise(new GuideEventShowBattleMainMenuUI(false)));
        On<PlayerTurnTipOver>(_ =>
        {
            round++;
            OnPlayerTurn();
        });
        On<ExitBattleSceneEvent>(_ => Finish());
        On<GuideEventPlayerDie>(_ => PopupWindowManager.Instance.showPopupWindow<GuideUIRestart>());
    }

    public override void UnInit()
    {
        base.UnInit();
        BattleInitializeManager.isPlayerRandomInitCard = PlayerAI.IsRandomDrawCard = true;
    }

    public override void LoadScene() => MapFights.Fight(Cell.enermy!.monsterID, Cell);

    /// <summary>The banner of the player's turn has gone.</summary>
    protected abstract void OnPlayerTurn();
}
