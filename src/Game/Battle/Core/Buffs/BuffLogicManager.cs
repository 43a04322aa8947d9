namespace Dusmere.Game;

/// <summary>The rules by which buffs come, grow, shrink and go.</summary>
public sealed class BuffLogicManager(BattleDataCenter dataCenter)
{
    /// <summary>A role's shield is the layers of this buff.</summary>
    public const int Shield = 1;

    public const int Poison = 68;

    /// <summary>No role ever has it: it is the sign of cards that will act twice.</summary>
    public const int Encore = 2007;

    /// <summary>A preview tells how many layers of this buff a card uses.</summary>
    public const int ReportedByPreview = 23382;

    /// <summary>The hits of this buff roll the independent critical rates.</summary>
    public const int IndependentCrit = 233691;

    /// <summary>From here to the last, a buff is an element in the alchemist's ring.</summary>
    public const int FirstAlchemistBuff = 233781;

    public const int LastAlchemistBuff = 233786;

    /// <summary>What doubles turn by turn stops here, long before a sum would turn over. Minus as many take any buff away.</summary>
    public const int MostLayers = 9999;

    /// <summary>Buffs created or strengthened in the current step.</summary>
    public BattleData_Buff[] curCreateBuffs => dataCenter.Now.NewBuffs;

    /// <summary>The same of the step before.</summary>
    public BattleData_Buff[] lastCreateBuffs => dataCenter.Now.LastNewBuffs;

    public void InitNewBuffList() => (dataCenter.Now.LastNewBuffs, dataCenter.Now.NewBuffs) = (curCreateBuffs, []);

    /// <summary>Puts a new buff on a role, beside one of the same kind if it has one; none without a row.</summary>
    public BattleData_Buff? CreateBuff(int buffId, int layer, BattleData_Role role, BattleData_Intention? intention, bool isFromRune)
    {
        if (dataCenter.Tables.Buff(buffId) is not { } definition)
        {
            return null;
        }

        var buff = new BattleData_Buff(definition, layer, role, intention, isFromRune);
        dataCenter.allBuffs.Add(buff.id, buff);
        role.buffs.Add(buff);
        return buff;
    }

    /// <summary>
    /// Changes the layers of a buff. The result is the new number of layers, but for a new buff the change.
    /// </summary>
    public int AddBuffLayer(BattleData_Role target, int buffId, int delta, BattleData_Intention? intention, bool isFromRune)
    {
        var buff = target.getRolesBuff(buffId);
        int change = GetPossibleChange(buff, delta);
        RecordAlchemistBuff(target, buffId, change);
        if (dataCenter is { IsTraced: true, IsSimulating: false })
        {
            LogBattle.debugBuff($"{target.NameEn()} {buffId} {delta:+0;-0}");
        }

        if (buff is null)
        {
            if (change < 1 || CreateBuff(buffId, change, target, intention, isFromRune) is not { } created)
            {
                return 0;
            }

            NoteNew(created);
            return change;
        }

        int layer = buff.layer + change;
        if (!buff.Definition.IsOverlay)
        {
            layer = int.Min(1, layer);
        }

        target.setBuffLayer(buffId, layer);
        if (delta > 0)
        {
            NoteNew(buff);
        }

        return layer;
    }

    /// <summary>The change that will show: a buff never loses more than it has, nor grows past its most.</summary>
    public static int GetBuffRealChangeLayer(BattleData_Role target, int buffId, int delta) =>
        GetPossibleChange(target.getRolesBuff(buffId), delta);

    private static int GetPossibleChange(BattleData_Buff? buff, int delta)
    {
        int layers = buff?.layer ?? 0;
        return int.Clamp(delta, -layers, MostLayers - layers);
    }

    private void NoteNew(BattleData_Buff buff) => dataCenter.Now.NewBuffs = [.. curCreateBuffs, buff];

    private void RecordAlchemistBuff(BattleData_Role target, int buffId, int layer)
    {
        if (target.isPlayer && buffId is >= FirstAlchemistBuff and <= LastAlchemistBuff)
        {
            dataCenter.BattleRecordManager.AddAlchemistBuff(buffId, layer);
        }
    }
}
