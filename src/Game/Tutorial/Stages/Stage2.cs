/*
 * Leads the player through the first battle by tying battle events to step numbers. Player turns
 * start steps 0 and 4, a card looked at and put down starts 1, and BattleEventPlayAllCard starts
 * 2; TipEndRound brings on step 3 from its own End. The flags that Init changes are static and
 * outlive the stage, so UnInit must set them back.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The first battle: reading a card, playing it, ending the turn, and the monster's hand.</summary>
public sealed class Stage2 : BattleStage
{
    private bool hasShownDetail;

    protected override GridData Cell => GuideCells.FirstMonster;

    public override void Init()
    {
        base.Init();
        hasShownDetail = false;
        SetOrdinaryOpening(false);
        On<EnterBattleSceneEvent>(_ => Raise(new GuideEventActiveEndReturnBtn(false)));
        On<BattleEventBattleInited>(_ => Raise(new GuideEventNotifyDragCardEnable(false)));
        On<GuideEventShowCardDetail>(OnCardDetail);
        On<BattleViewCardPlayedEvent>(played =>
        {
            if (CurrentStep == 1 && played.role.isPlayer)
            {
                // Takes the tip away at the player's first card; the number has to stay 1 for
                // BattleEventPlayAllCard to move on.
                EndCurrent();
            }
        });
        NextOn<BattleEventPlayAllCard>(1);
    }

    public override void UnInit()
    {
        base.UnInit();
        SetOrdinaryOpening(true);
    }

    protected override IGuideStep[] MakeSteps() =>
    [
        new TipViewPlayerCard(), new TipPlayCard(), new TipEndRound(), new TipMonsterCard(),
        new TipPlayerCardAction(), new TipPlayerAction(), new Stage2End(),
    ];

    protected override void OnPlayerTurn()
    {
        if (CurrentStep is NotBegun or 3)
        {
            NextStep();
        }
    }

    private static void SetOrdinaryOpening(bool isOrdinary) =>
        BattleInitializeManager.isPlayerRoundFirst =
            BattleInitializeManager.isMonsterRandomInitCard = BattleDataCenter.IsShowEnermyStun = isOrdinary;

    private void OnCardDetail(GuideEventShowCardDetail detail)
    {
        // A card that lay under the pointer before the storyteller spoke is put down by his window: that is no look.
        if (detail.IsShow)
        {
            // Shown before step 0 gives false, so putting that card down does nothing; shown
            // during step 0 gives true, and putting it down leads to step 1.
            hasShownDetail = CurrentStep == 0;
        }
        else if (hasShownDetail)
        {
            Debug.Log("guide OnGuideEventShowCardDetail close");
            NextFrom(0);
        }
    }
}
