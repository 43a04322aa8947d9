/*
 * Opens the battle's opening a delay of 1 after the enter event, and holds a flag for whether the
 * player's turn is shown; Init has to run before the event is raised.
 */
namespace Dusmere.Game;

/// <summary>The screen around a battle.</summary>
public sealed class BattleUINew : RefSingleton<BattleUINew>
{
    private readonly EventSubscriptions listening = new(EventCenter.instance);

    public bool IsPlayerTurnShown { get; private set; }

    public void Init() => listening.Add<BattleUiEventShowEnterAni>(_ => BattleDataCenter.Instance.Stage.CallLater(1, () => BattleOpening.Open(BattleDataCenter.Instance)));

    public void ShowPlayerTurn(bool isShown) => IsPlayerTurnShown = isShown;

    protected override void OnDestroyed() => listening.RemoveAll();
}

/// <summary>The HUD's parts come in.</summary>
public sealed class BattleUiEventShowEnterAni : BaseEvent;
