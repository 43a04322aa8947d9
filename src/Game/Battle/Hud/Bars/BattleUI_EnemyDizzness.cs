/*
 * Keeps a bar, a number and a row of stars in step with the monster's dizziness. Refresh and the
 * dizziness command both go through Show, which stores value and maximum in shown and starts the
 * fill. Preview writes the text and the middle bar from that same pair, so a simulated card
 * changes the picture without touching the stored value.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// The monster's stun meter, which only the warrior and his draft see: a gong that fills, and a star for each stun so far.
/// </summary>
public sealed class BattleUI_EnemyDizzness : BattleHudPart
{
    private const float FillSeconds = 0.5f;

    private (int Value, int Max) shown;
    private Tween? filling;

    /// <summary>All that is seen of it.</summary>
    public SceneObject Gong { get; set; } = null!;

    public Label TextDizz { get; set; } = null!;

    public Image dpfill { get; set; } = null!;

    /// <summary>What the held card would add.</summary>
    public Image dpmid { get; set; } = null!;

    public List<SceneObject> StunLights { get; set; } = [];

    public ParticleSystem EffectsFearUI { get; set; } = null!;

    public static bool IsShownIn(BattleDataCenter battle) =>
        (Job_Type)battle.BattleDataPlayer.heroData.job is Job_Type.Warrior or Job_Type.Archer
        && BattleDataCenter.IsShowEnermyStun
        && battle.BattleDataMonster.heroData.maxDizziness > 0;

    public override void Refresh(BattleDataCenter battle)
    {
        Show(battle, wasFull: false);
        for (int i = 0; i < StunLights.Count; i++)
        {
            // Star i is lit while i is below the count: two stuns light stars 0 and 1, and more
            // stuns than stars light them all.
            StunLights[i].Reveal(i < battle.BattleRecordManager.GetStunCount());
        }
    }

    protected override void OnCreated()
    {
        Follow<StrikeCommandMaxDizzChange>();
        Follow<StrikeCommandChangeStunCount>();
        this.Listen<AnchorEventGuideJobWarrior>(OnAnchorEventGuideJobWarrior);
        this.Listen<StrikeCommandDizznessChange>(OnDizznessChange);
        // A result that is not initialised, or not for a player's card, gives a gain of 0 and so
        // wipes the last preview.
        this.Listen<BattleEventTipCardSimulatorResult>(e =>
            Preview(e.simulateResult is { IsInit: true, isPlayerCard: true } result ? result.dizziness : 0));
        this.Listen<BattleEventDragCardTip>(OnDragCardTip);
    }

    private void OnAnchorEventGuideJobWarrior(AnchorEventGuideJobWarrior guide) => guide.SetAnchor(Gong);

    private void OnDragCardTip(BattleEventDragCardTip tip)
    {
        if (!tip.mouseDown)
        {
            Preview(0);
        }
    }

    private void OnDizznessChange(StrikeCommandDizznessChange command)
    {
        Show(command.CaptureDataCenter, command.m_ReachedFull);
        if (command.m_ReachedFull && Gong.IsActive)
        {
            // Updates the stars. Its inner Show finds the pair unchanged and returns early, so the
            // fill begun above runs on.
            Refresh(command.CaptureDataCenter);
            EffectsFearUI.Play();
            Gong.CompleteTweens();
            Gong.PunchTurn(14, 0.7f);
        }
    }

    private void Show(BattleDataCenter battle, bool wasFull)
    {
        var monster = battle.BattleDataMonster.heroData;
        // Comes before the comparison, because visibility can change while the numbers stay the
        // same.
        Gong.SetActive(IsShownIn(battle));
        var now = (int.Max(0, monster.dizziness), monster.maxDizziness);
        if (now == shown && !wasFull)
        {
            return;
        }

        shown = now;
        TextDizz.Object.Jolt();
        Preview(0);
        filling?.Stop();
        // After a full meter the bar takes two steps: with 2 of 10 left over it runs to 1 in 0.25
        // seconds, drops to 0, then fills for 2 of 10 in 0.5. The second tween replaces the first
        // in filling, so the next change can stop it.
        filling = !wasFull ? Fill() : dpfill.FillTo(1, FillSeconds / 2).OnComplete(() =>
        {
            dpfill.Fill = 0;
            filling = Fill();
        });

        Tween Fill() => dpfill.FillTo(BattleUIHp.SafePect(shown.Value, shown.Max), FillSeconds);
    }

    private void Preview(int gain)
    {
        // With 3 of 10 held and a gain of 2 this reads 3+2/10, and the middle bar stands at 5 of
        // 10.
        TextDizz.Text = gain > 0 ? $"{shown.Value}<color=#B24A3F>+{gain}</color>/{shown.Max}" : $"{shown.Value}/{shown.Max}";
        dpmid.Fill = gain > 0 ? BattleUIHp.SafePect(shown.Value + gain, shown.Max) : 0;
    }
}
