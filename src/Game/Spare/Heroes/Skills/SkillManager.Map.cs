namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

// A map skill is in use from UseSkill to CancelSkill, which also ends one that has done its work. Meanwhile the hero stands still.
public sealed partial class SkillManager
{
    public int CurrentUseSkill { get; private set; } = -1;

    public IReadOnlyList<GridData> markedGrids { get; private set; } = [];

    private static PlayerData Run => PlayerData.Instance;

    public static bool BlessWeapon(int cardId) =>
        ConfigureManager.Instance.GetNewCard(cardId) is { cardType: (int)CardType.Attack, nextLvCard: > 0 };

    public static List<SkillData> GetAllPassiveSkill() => Hero.skills.FindAll(SkillDataExtern.IsCombatPassive);

    /// <summary>Starts the skill and its cooldown. Prayer and meditation then wait for a card: see <see cref="UseOnCard"/>.</summary>
    public void UseSkill(int skillId)
    {
        RecoverSkillCd(skillId);
        CurrentUseSkill = skillId;
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnUseSkill, true);
        switch ((MapSkill)skillId)
        {
            case MapSkill.DestroyWall:
                GetCouldDestroyWall();
                break;
            case MapSkill.Teleport:
                GetCouldTelBlock();
                break;
            case MapSkill.BlessWeapon:
                new UpgradePickPrompt(Run.CanUpGradeCards(), UseOnCard).Ask(CancelSkill);
                break;
            case not (MapSkill.Pray or MapSkill.Meditate):
                CancelSkill();
                break;
        }
    }

    public void GetCouldDestroyWall() => Mark(
        MapDataExtern.GetCrossNeibours(Run.CurrentMap, MapDataExtern.GetPlayerGrid(Run.CurrentMap)!)
            .Where(static cell => cell.gridType == GridType.Wall),
        "DestroyTheWall");

    public void GetCouldTelBlock() =>
        Mark(MapDataExtern.GetAllGround(Run.CurrentMap).Where(static cell => cell.isSearched == 0), "ClickTheTelPos");

    /// <summary>Breaks a marked wall, or jumps to marked ground. Any other cell only puts the skill away.</summary>
    public void UseOn(GridData? cell)
    {
        bool isMarked = markedGrids.Contains(cell);
        CancelSkill();
        if (isMarked && Run.CurrentMap is { } map)
        {
            _ = cell!.gridType == GridType.Wall ? MapDataExtern.DestroyWall(map, cell) : MapDataExtern.JumpToGrid(map, cell);
            Run.SaveData();
        }
    }

    public void UseOnCard(int card)
    {
        switch ((MapSkill)CurrentUseSkill)
        {
            case MapSkill.Pray:
                UsePraySkill(card);
                break;
            case MapSkill.Meditate:
                CardManager.Instance.DeleteCard(card, isNotify: true, checkAch: true);
                break;
            case MapSkill.BlessWeapon:
                CardManager.Instance.UpgradeCard(card, isUseCoin: false);
                break;
        }

        Run.SaveData();
    }

    public void HideAllEffect() => EventCenter.instance.Raise(new SkillCellsMarkedEvent(markedGrids = []));

    public void CancelSkill()
    {
        HideAllEffect();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnUseSkill, false);
    }

    private void Mark(IEnumerable<GridData> cells, string tipKey)
    {
        EventCenter.instance.Raise(new SkillCellsMarkedEvent(markedGrids = [.. cells.Distinct()]));
        RunStage.Tip(tipKey);
        if (markedGrids.Count == 0)
        {
            CancelSkill();
        }
    }

    /// <summary>Starts the cooldown of a map skill anew.</summary>
    public void RecoverSkillCd(int skillid)
    {
        if (GetSkill(skillid) is { } held && ConfigureManager.Instance.GetExpSkill(skillid) is { } row)
        {
            held.currentCoolDown = row.skillCD;
        }
    }

    /// <summary>Prays for this card, or no longer.</summary>
    public void UsePraySkill(int cardId) => Hero.prayCardID = Hero.prayCardID == cardId ? 0 : cardId;
}
