namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

public sealed partial class PlayerData
{
    /// <summary>Worn, or on offer in a level-up that still waits.</summary>
    public bool IsHaveRune(int rid) => Hero.EquipRunes.Contains(rid) || Job._lvlups.Exists(offer => offer.runes.Contains(rid));

    public void CloseAutoTriggerMonster() => SetAutoTrigger(0);

    public List<int> GetPreviewTalentNotUntraSkill(List<int> nowHave) => [.. Groups.SelectMany(static group => group).Except(nowHave)];

    /// <summary>The price of the next removal of a card.</summary>
    public int GetForgetCard() =>
        heroData is null ? 0 : Tables.defaultConfig.DeleteBase + (Tables.defaultConfig.DeleteFactor * (heroData.deleteCardNum + 1));
}
