namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>The rosette that ends the player's turn. It shines when nothing is left to play, and turns grey for the monster's.</summary>
public sealed class BattleUI_EndTurnButtonView : Component, IInterfaceElement
{
    private const string Pulse = "BattleEndScare";

    public Button BtnEndTurn { get; set; } = null!;

    public SceneObject MyTurn { get; set; } = null!;

    public SceneObject OppoTurn { get; set; } = null!;

    public SceneObject EndTurnButtonOutLine { get; set; } = null!;

    public LocalizedText TextPlayerTurn { get; set; } = null!;

    private static BattleDataCenter Battle => BattleDataCenter.Instance;

    /// <summary>The turn ends once everything that was played has been shown; from the click on, nothing more can be played.</summary>
    public void OnBtnEndTurn()
    {
        AudioManager.Shot("jieshuhuihe");
        var battle = Battle;
        if (!battle.Skills.IsHerosMove || BattleViewManager_Cards.Instance is { IsHasCardAnimToWait: true })
        {
            return;
        }

        // A monster that does nothing gives the turn back so soon that a double click would end the next one too.
        Input.Current.Pointer.SpendClick();
        battle.isPlayerRound = false;
        ShowFace(isPlayers: false);
        battle.Stage.WhenReplayed(() => battle.Stage.EnqueueAnim(() =>
        {
            battle.Events.Raise(new BattleEventPlayerRoundEnd());
            return 0;
        }));
    }

    protected override void OnCreated()
    {
        this.Listen<BattleEventPlayerRoundStart>(() => ShowFace(isPlayers: true));
        this.Listen<BattleEventMonsterRoundStart>(() => ShowFace(isPlayers: false));
        this.Listen<BattleEventBattleEnd>(() => ExcuteOurLineAndHalo(false));
        this.Listen<BattleEventFadePlayerEndTurn>(AfterTestAllCardCanPlay);
        this.Listen<GuideEventOverPlayrerRound>(OnBtnEndTurn);
        this.Listen<GuideEventActiveEndReturnBtn>(OnGuideEventActiveEndReturnBtn);
    }

    private void OnGuideEventActiveEndReturnBtn(GuideEventActiveEndReturnBtn guide)
    {
        Debug.Log("#Guide# GuideEventActiveEndReturnBtn  IsEndReturnBtnActive" + guide.IsShow);
        BtnEndTurn.Object.Reveal(guide.IsShow);
    }

    private void AfterTestAllCardCanPlay(BattleEventFadePlayerEndTurn e) =>
        ExcuteOurLineAndHalo(MyTurn.ActiveSelf && !e.IsHasCardToPlay && !Battle.BattleDataPlayer.IsHaveSkillCanPlay());

    private void ShowFace(bool isPlayers)
    {
        ExcuteOurLineAndHalo(false);
        TextPlayerTurn.SetTextByKey("UIEndTurn");
        if (MyTurn.ActiveSelf == isPlayers)
        {
            return;
        }

        MyTurn.SetActive(isPlayers);
        OppoTurn.SetActive(!isPlayers);
        (isPlayers ? MyTurn : OppoTurn).RestartAnimations("Flip");
    }

    private void ExcuteOurLineAndHalo(bool active)
    {
        EndTurnButtonOutLine.Reveal(active);
        if (active)
        {
            EndTurnButtonOutLine.PlayAnimations(Pulse, below: true);
        }
        else
        {
            EndTurnButtonOutLine.PauseAnimations(Pulse, below: true);
        }
    }
}
