/*
 * Draws the monster's stun value as text and two strips. Commands reach ChangeUI, which stores the
 * new value in shown and slides the strips to it; a dragged card only previews its gain through
 * RefreshTip, which leaves shown untouched.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The older stun meter: a strip that fills, runs over and begins again. A paler one shows where it is going, or has been.
/// </summary>
public sealed class BattleUI_MonsterDizzPoints : BattleHudPart
{
    private const float _dovalueTime = 0.8f;

    private (int Value, int Max) shown;
    private Tween? sliding;

    public Label text { get; set; } = null!;

    public Image dpfill { get; set; } = null!;

    public Image dpmid { get; set; } = null!;

    private float Part => BattleUIHp.SafePect(shown.Value, shown.Max);

    public override void Refresh(BattleDataCenter battle) => ChangeUI(battle, isFull: false);

    protected override void OnCreated()
    {
        Follow<StrikeCommandMaxDizzChange>();
        this.Listen<StrikeCommandDizznessChange>(command => ChangeUI(command.CaptureDataCenter, command.m_ReachedFull));
        this.Listen<BattleEventDragCardTip>(OnDragCardDizzHandler);
    }

    /// <summary>
    /// Letting go of the card counts as a gain of 0, which brings back the plain display.
    /// </summary>
    private void OnDragCardDizzHandler(BattleEventDragCardTip tip) => RefreshTip(tip.mouseDown ? tip.num : 0);

    private void ChangeUI(BattleDataCenter battle, bool isFull)
    {
        var monster = battle.BattleDataMonster.heroData;
        (int Value, int Max) now = (int.Max(0, monster.dizziness), monster.maxDizziness);
        // A full meter must still play its lap, even if the value ends where it was.
        if (now == shown && !isFull)
        {
            return;
        }

        // Must be compared before shown is overwritten.
        bool isRising = now.Value > shown.Value;
        shown = now;
        text.Text = $"{now.Value}/{now.Max}";
        // On a rise the pale strip jumps ahead and the main one follows; on a fall the main one
        // drops and the pale one trails. When full, going from 8 to 3 of 10, the main strip runs
        // to its end, restarts at 0 and climbs to the part for 3.
        sliding?.Stop();
        (dpmid.Fill, dpfill.Fill) = isFull || isRising ? (Part, dpfill.Fill) : (dpfill.Fill, Part);
        sliding = !isFull ? Slide(isRising ? dpfill : dpmid) : dpfill.FillTo(1, _dovalueTime).OnComplete(() =>
        {
            dpfill.Fill = 0;
            // Stored again, so that a later change can stop this second slide too.
            sliding = Slide(dpfill);
        });

        Tween Slide(Image strip) => Util_UIAnimation.FadeImagePercentage(this, strip, Part, _dovalueTime);
    }

    private void RefreshTip(int gain)
    {
        text.Text = gain > 0 ? $"{shown.Value}+<color=#cacdffff>{gain}</color>/{shown.Max}" : $"{shown.Value}/{shown.Max}";
        dpmid.Fill = BattleUIHp.SafePect(shown.Value + int.Max(0, gain), shown.Max);
    }
}
