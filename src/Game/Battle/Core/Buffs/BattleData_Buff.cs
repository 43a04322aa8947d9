namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>A counted state of a role, such as shield or poison. At zero layers it is gone.</summary>
public sealed partial class BattleData_Buff
{
    internal BattleData_Buff(
        BuffDefinition definition, int layer, BattleData_Role role, BattleData_Intention? fromIntention, bool isFromRune)
    {
        Definition = definition;
        buffID = definition.Row.id;
        Role = role;
        this.fromIntention = fromIntention;
        isFormRune = isFromRune;
        this.layer = definition.IsOverlay ? int.Max(0, layer) : int.Min(1, layer);
        id = role.dataCenter.Ids.NewID();
        intentions = new BattleData_Intention[definition.Intentions.Count];
        if (intentions.Length > 0)
        {
            var from = new IntentionFrom(EIntentionFrom.FromBuff, buffID, id, this);
            for (int i = 0; i < intentions.Length; i++)
            {
                intentions[i] = BattleData_Intention.CreateIntention(definition.Intentions[i], from, role);
            }
        }
    }

    // A picture of a buff for the view: it acts on nothing.
    private BattleData_Buff(BattleData_Buff source, BattleData_Role role)
    {
        Definition = source.Definition;
        buffID = source.buffID;
        Role = role;
        fromIntention = source.fromIntention;
        isFormRune = source.isFormRune;
        layer = source.layer;
        id = source.id;
        intentions = [];
    }

    public ulong id { get; }

    public BuffDefinition Definition { get; }

    public Buff config => Definition.Row;

    // Every look for a buff compares it: kept here, it is one step away.
    public int buffID { get; }

    public int layer { get; internal set; }

    public bool isFormRune { get; }

    /// <summary>The intention that gave the buff, if one did.</summary>
    public BattleData_Intention? fromIntention { get; }

    public BattleData_Role Role { get; }

    public BattleData_Intention[] intentions { get; }

    public void UnRegistTimmings()
    {
        foreach (var intention in intentions)
        {
            intention.UnRegisterTiming();
        }
    }

    public override string ToString() => this.NameCH();

    internal BattleData_Buff CopyForView(BattleData_Role role) => new(this, role);
}
