/*
 * Lets the player bribe a monster. Refresh locks the button before a boss; a click checks the
 * offer, then hands the confirm box a message, whether the price is affordable, and Pay as its
 * action.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Offers the monster gold to leave the fight; grey before a boss.</summary>
public sealed class BribeButton : BattleHudPart
{
    public Button BtnBribe { get; set; } = null!;

    public Image Coin { get; set; } = null!;

    public SkillConfirmUI ConfirmUI { get; set; } = null!;

    public override void Refresh(BattleDataCenter battle)
    {
        BtnBribe.Interactable = !battle.IsMonsterBoss;
        // Null takes the lock look off again.
        Coin.Material = battle.IsMonsterBoss ? MatExtern.GetLockMat() : null;
    }

    public void OnBtnBribe()
    {
        if (BattleBribe.IsOffered(Battle))
        {
            var (texts, isAffordable) = (LocalizationManager.Instance, BattleBribe.IsAffordable(Battle));
            // The price is named only if the hero can afford it; otherwise the text says that
            // money is short.
            string info = isAffordable
                ? TextForm.Fill(texts.GetString("UIBribeMonsterTip1"), BattleBribe.Cost(Battle))
                : texts.GetString("MoneyNotEnough");
            ConfirmUI.ShowBribe(Object, info, isAffordable, Pay);
        }
    }

    private static bool Pay()
    {
        // The sound and the gold effect follow only a payment that went through.
        if (!BattleBribe.Pay(Battle))
        {
            return false;
        }

        AudioManager.Shot("huilu");
        Util_UIAnimation.PlayBuffFx(aIsplayer: false, "EffectsGetGold", null, null);
        return true;
    }
}
