namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.QellData;

/// <summary>Puts a role aside before a preview and back after it, and makes pictures of it for the view.</summary>
public sealed partial class BattleData_Role
{
    internal void Save(Backup backup)
    {
        backup.State = state;
        Util_BattleDataCopy.CopyNumbers(heroData, backup.Hero);
        CopyZones(zones, backup.Zones);
        buffs.CopyInto(backup.Buffs);
        backup.Layers.Clear();
        foreach (var buff in buffs)
        {
            backup.Layers.Add(buff.layer);
        }
    }

    internal void Restore(Backup backup)
    {
        state = backup.State;
        Util_BattleDataCopy.CopyNumbers(backup.Hero, heroData);
        CopyZones(backup.Zones, zones);
        backup.Buffs.CopyInto(buffs);
        for (int i = 0; i < buffs.Count; i++)
        {
            buffs[i].layer = backup.Layers[i];
        }
    }

    /// <summary>A picture of the role: values and lists of its own, the same cards, buffs that act on nothing.</summary>
    internal BattleData_Role CopyForView(BattleDataCenter picture)
    {
        var copy = new BattleData_Role(picture, this) { state = state, heroData = Util_BattleDataCopy.CopyData(heroData) };
        CopyZones(zones, copy.zones);
        ActiveSkills.CopyInto(copy.ActiveSkills);
        foreach (var buff in buffs)
        {
            copy.buffs.Add(buff.CopyForView(copy));
        }

        return copy;
    }

    private static void CopyZones(List<BattleData_Card>[] from, List<BattleData_Card>[] to)
    {
        for (int i = 0; i < from.Length; i++)
        {
            from[i].CopyInto(to[i]);
        }
    }

    internal sealed class Backup
    {
        public State State { get; set; }

        public HeroData Hero { get; } = new();

        public List<BattleData_Card>[] Zones { get; } = [[], [], [], []];

        public List<BattleData_Buff> Buffs { get; } = [];

        public List<int> Layers { get; } = [];
    }
}
