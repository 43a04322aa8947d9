/*
 * Shows how many cards lie in one corner pile, deck or grave as IsDeck tells. The count arrives by
 * two roads: Refresh reads it from the player's data while no cards are in motion, and the
 * OnRefreshCardNum message brings it along with a change. Both end in Show, so the number and the
 * look of the stack can't drift apart.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The hero's deck or grave in its corner: how many cards lie there, and a click to look through them.</summary>
public sealed class PileView : BattleHudPart
{
    public bool IsDeck { get; set; }

    public Label TextCount { get; set; } = null!;

    public Image Stack { get; set; } = null!;

    public ParticleSystem Dust { get; set; } = null!;

    /// <summary>
    /// Worked out anew at each reading, so the effect handlers follow IsDeck even if it is set
    /// after they were registered.
    /// </summary>
    private ECardZone Zone => IsDeck ? ECardZone.Deck : ECardZone.Grave;

    public override void Refresh(BattleDataCenter battle)
    {
        // Cards that are still in the air are counted when they land.
        if (BattleViewManager_Cards.Instance is not { IsIdle: false })
        {
            Show(IsDeck ? battle.BattleDataPlayer.DeckNum : battle.BattleDataPlayer.GraveNum);
        }
    }

    public void ClickCardZone()
    {
        if (!HudHint.IsPlayerBusy)
        {
            AudioManager.Shot("paiduidakai");
            BattleView_ShowRoleZones.Instance?.UpdateShowCardZone(IsDeck ? ECardShowZone.PLAYER_DECK : ECardShowZone.PLAYER_GRAVE);
        }
    }

    protected override void OnCreated()
    {
        this.Listen(DataChangeType.OnRefreshCardNum, OnRefreshCardNum);
        this.Listen<BattleEventPlayDeckGraveEffect>(PlayDeckGraveAnim);
        this.Listen<BattleEventPlayDeckGraveNew>(PlayerDeckGraveAnimNew);
    }

    private void PlayDeckGraveAnim(BattleEventPlayDeckGraveEffect e)
    {
        if (e.CardLocation == Zone)
        {
            Dust.Play();
        }
    }

    private void PlayerDeckGraveAnimNew(BattleEventPlayDeckGraveNew e)
    {
        if (e.CardLocation == Zone)
        {
            Stack.Object.Jolt(0.12f);
        }
    }

    private void OnRefreshCardNum(DataChangeType type, object[] paras)
    {
        // The message carries untyped values, so their number, order and types are checked
        // together. One that doesn't match is logged and leaves the old count standing; one about
        // the opponent or the other pile is passed over silently.
        if (paras is not [bool isPlayer, CardLocation location, int count])
        {
            Debug.LogError("refresh card num para error");
        }
        else if (isPlayer && location == (IsDeck ? CardLocation.Deck : CardLocation.Grave))
        {
            Show(count);
        }
    }

    private void Show(int count)
    {
        TextCount.Tell($"{count}");
        // Set at each count, zero or not, so a pile that was empty loses the lock material as soon
        // as a card lies in it.
        Stack.Material = count > 0 ? null : MatExtern.GetLockMat2();
    }
}
