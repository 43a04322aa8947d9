/*
 * Opens its two tips in the second battle, each as a turn of the player begins.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The second battle: a monster's trick, and how to stun it.</summary>
public sealed class Stage4 : BattleStage
{
    protected override GridData Cell => GuideCells.SecondMonster;

    public override void Init()
    {
        Debug.Log("#Guide# Stage4 Init!");
        base.Init();
    }

    public override void LoadScene()
    {
        // Reads the monster before the scene loads, so the cell must hold one even for the log.
        Debug.Log("#Guide# enermy cardnum:" + Cell.enermy!.killGetCards.Count);
        base.LoadScene();
    }

    protected override IGuideStep[] MakeSteps() => [new GuideMonsterBuff(), new GuideMonsterHorror(), new Step4End()];

    protected override void OnPlayerTurn()
    {
        Debug.Log("#Guide# Stage4 OnPlayerTurnTipOver!");
        // Round 1 starts step 0 and round 2 step 1; if step 0 has not begun by round 2, nothing
        // moves.
        if ((round, CurrentStep) is (1, NotBegun) or (2, 0))
        {
            NextStep();
        }
    }
}
