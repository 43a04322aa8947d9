/*
 * Switches the end-of-turn button along with the steps of the third battle. It is off as the
 * battle scene is entered and as a round starts at step 1, and comes on in OnPlayerTurn just
 * before the next tip.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The third battle: mana and the skill, the deck and the grave.</summary>
public sealed class Stage6 : BattleStage
{
    protected override GridData Cell => GuideCells.ThirdMonster;

    public override void Init()
    {
        base.Init();
        On<EnterBattleSceneEvent>(_ => Raise(new GuideEventActiveEndReturnBtn(false)));
        On<BattleEventPlayerRoundStart>(_ =>
        {
            Debug.Log("#Guide# OnBattleEventPlayerRoundStart " + CurrentStep);
            if (CurrentStep == 1)
            {
                Raise(new GuideEventActiveEndReturnBtn(false));
            }
        });
    }

    protected override IGuideStep[] MakeSteps() =>
    [
        new GuidePlayerTipBattleSkill(), new GuidePlayerTipBattleSkill2(), new GuidePlayerTipBattleSkill3(), new GuideBlockEndTurn(),
        new GuidePlayerDeckZone(), new GuidePlayerGraveZone(), new Stage6End(),
    ];

    protected override void OnPlayerTurn()
    {
        // Turn 1 starts step 0, which runs on into step 1 by itself; turn 2 then starts step 2.
        if ((round, CurrentStep) is (1, NotBegun) or (2, 1))
        {
            Raise(new GuideEventActiveEndReturnBtn(true));
            NextStep();
        }
    }
}
