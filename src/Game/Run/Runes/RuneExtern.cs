namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>What a rune is, read from its row and from the run.</summary>
public static partial class RuneExtern
{
    private const int NoGate = -1;

    public static string GetName(this Rune? rune) => LocalizationManager.Instance.GetString(rune?.name);

    public static string GetDoc(this Rune? rune) => LocalizationManager.Instance.GetString(rune?.description);

    /// <summary>Whether the job can learn the rune as a skill.</summary>
    public static bool IsInSkillTree(int rune, int job) =>
        ConfigureManager.Instance.GetPlayerConfig(job) is { } row
        && (row.randomSkill.ToParaList('|').Exists(group => group.ToIntList(';').Contains(rune))
            || row.untraSkill.ToIntList(';').Contains(rune));

    public static bool IsInSkillTree(this Rune rune) => IsInSkillTree(rune.ID, PlayerData.Instance.Hero.job);

    public static bool IsHave(this Rune rune) => PlayerData.Instance.Hero.EquipRunes.Contains(rune.ID);

    public static bool CanRepeat(this Rune rune) => rune.IsRepetition == 1;

    /// <summary>It needs no talent or item, or that one is owned.</summary>
    public static bool CanDrop(this Rune rune)
    {
        var account = AccountDataManager.Instance;
        return rune.LootByItemID == NoGate
            || account.CurrentJob?.TalentId.Contains(rune.LootByItemID) == true
            || account.AccountData.LootByItemId.Contains(rune.LootByItemID);
    }

    public static bool IsEquip(this Rune rune) => rune.isEquip == 1;

    public static bool IsShowInBag(this Rune rune) => rune.isShowInBag == 1;
}
