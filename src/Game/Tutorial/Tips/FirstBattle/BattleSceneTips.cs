/*
 * Holds the three tips of the first battle, which form a chain of events: the player's card, the
 * monster's hand, then the player info. Each listens for its own request, and the base class shows
 * it if IsDue allows. Dismissing a tip sets its mark and, in the first two, raises the request for
 * the next.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>Takes a card apart.</summary>
public sealed class PlayerCardTip : BattleSceneTip
{
    private const int ExampleCard = 107;

    /// <summary>The real cards, out of sight meanwhile.</summary>
    public AlphaGroup HandZoneCard { get; set; } = null!;

    /// <summary>Made only when the tip comes: all later battles do without it.</summary>
    public Template Cardprefab { get; set; } = null!;

    public SceneObject CardContainer { get; set; } = null!;

    protected override bool IsDue => !Flags.IsHasShowBattleScenePlayerCardTip;

    public void ShowCard(SceneObject container, int cardId)
    {
        // The template must carry a CardItem, as the result of Get is used without a null check.
        var card = Cardprefab.Make("Example", container).Get<CardItem>()!;
        card.ShowCard(cardId);
        card.CloseClickDetailPanel();
    }

    protected override void OnCreated() => this.Listen<GuideEventShowPlayerCardTip>(ShowTip);

    protected override void OnShown()
    {
        HandZoneCard.Alpha = 0;
        ShowCard(CardContainer, ExampleCard);
    }

    protected override void OnDismissed()
    {
        HandZoneCard.Alpha = 1;
        // Must be set before the event is raised: MonsterCardTip is due only once this mark
        // stands.
        Flags.IsHasShowBattleScenePlayerCardTip = true;
        EventCenter.instance.Raise(new GuideEventShowMonsterCardTip());
    }
}

/// <summary>Lifts the monster's hand out of the shade.</summary>
public sealed class MonsterCardTip : BattleSceneTip
{
    private const int AboveTheShade = 4100;

    /// <summary>
    /// Kept from OnShown, so that OnDismissed resets the cards that were raised and need not ask
    /// the hand zone again.
    /// </summary>
    private BattleView_CardEvent[] lifted = [];

    public BattleView_HandZone handZone { get; set; } = null!;

    protected override bool IsDue => Flags is { IsHasShowBattleScenePlayerCardTip: true, IsHasShowBattleSceneMonsterCardTip: false };

    protected override void OnCreated() => this.Listen<GuideEventShowMonsterCardTip>(ShowTip);

    protected override void OnShown()
    {
        lifted = handZone.GetCardsArray();
        foreach (var card in lifted)
        {
            card.CardView.SetCardLayer(AboveTheShade);
        }
    }

    protected override void OnDismissed()
    {
        foreach (var card in lifted)
        {
            // The tip can stand for a while, so a card for which OrNone gives null is passed over.
            card.OrNone()?.CardView.SetLastCardLayer();
        }

        Flags.IsHasShowBattleSceneMonsterCardTip = true;
        EventCenter.instance.Raise(new GuideEventShowPlayerInfoTip());
    }
}

/// <summary>Tells that everything on the stage explains itself under the pointer.</summary>
public sealed class PlayerInfoTip : BattleSceneTip
{
    /// <summary>
    /// Due only as the last of the chain: with the marks true, false, false a request is ignored,
    /// with true, true, false it is met.
    /// </summary>
    protected override bool IsDue =>
        Flags is
        {
            IsHasShowBattleScenePlayerCardTip: true,
            IsHasShowBattleSceneMonsterCardTip: true,
            IsHasShowBattleScenePlayerInfoTip: false,
        };

    protected override void OnCreated() => this.Listen<GuideEventShowPlayerInfoTip>(ShowTip);

    protected override void OnDismissed() => Flags.IsHasShowBattleScenePlayerInfoTip = true;
}
