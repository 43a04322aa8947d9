namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Where cards leave the battle. One that can be seen burns where it is; one from a pile comes out first.</summary>
public sealed class BattleView_ExileZone : BattleView_BasicZone
{
    public override CardLocation Location => CardLocation.ExileZone;

    protected override int SortingOrderStart => 400;

    // What burns stays where it is.
    protected override void OnChanged()
    {
    }

    protected override void RefreshZoneAfterSend(BattleView_CardEvent card, CardPose rest, float delay)
    {
        Table.Creator.Forget(card);
        if (card.Object.ActiveSelf)
        {
            card.CardTransform.ResetViewTween();
        }
        else
        {
            Fly(card, rest, delay);
            delay += AnimTime;
        }

        card.Object.SetParent(Table.Creator.Effects, keepWorldPlace: false);
        Tweens.Delay(delay, () => Burn(card)).SetTarget(card.Object);
    }

    private void Burn(BattleView_CardEvent card)
    {
        Debug.LogFormat("#Exile#card {0}", card.CardData);
        AudioManager.Shot("CardExile");
        card.CardView.UseDissolveMat();
        FXPool.Instance?.PlayEffectsByName("EffectsCardMelt", card.Object, () =>
        {
            RemoveCard(card);
            card.Object.OrNone()?.Destroy();
        });
    }
}
