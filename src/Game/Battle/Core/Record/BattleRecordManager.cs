namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Counts the monster's stuns, each of which weakens what fills its stun meter, and keeps the alchemist's buffs.</summary>
public sealed class BattleRecordManager(BattleDataCenter dataCenter)
{
    /// <summary>Oldest first, one entry a layer.</summary>
    public IReadOnlyList<int> mageSpecialBuffList => dataCenter.Now.Reagents;

    /// <summary>0 hides the stun count from those who ask for it.</summary>
    public float CountStunPect
    {
        get => dataCenter.Now.StunPect;
        set => dataCenter.Now.StunPect = float.Clamp(value, 0, 1);
    }

    /// <summary>The stuns so far, also while they are hidden.</summary>
    internal ref int Stuns => ref dataCenter.Now.Stuns;

    /// <summary>Adds or takes away entries of one buff, the oldest first.</summary>
    public static void AddAlchemistBuffLayer(List<int> list, int buffId, int layer)
    {
        for (; layer > 0; layer--)
        {
            list.Add(buffId);
        }

        while (layer < 0 && list.Remove(buffId))
        {
            layer++;
        }
    }

    public void Init()
    {
        Stuns = 0;
        CountStunPect = 1;
    }

    /// <summary>The share that counts of what fills the stun meter: 1, then 0.5, then nothing.</summary>
    public float GetStunPect() => float.Max(0, 1 - (0.5f * Stuns));

    public int GetStunCount() => CountStunPect == 0 ? 0 : Stuns;

    public void ChangeCountStun(int n) => Stuns = int.Max(0, Stuns + n);

    public void AddCountStun() => ChangeCountStun(1);

    public void AddAlchemistBuff(int buffId, int layer)
    {
        List<int> changed = [.. mageSpecialBuffList];
        AddAlchemistBuffLayer(changed, buffId, layer);
        dataCenter.Now.Reagents = changed;
    }

    public bool TryToGetMageBuffToReduce(int i, out int buffId)
    {
        bool isThere = i < mageSpecialBuffList.Count;
        buffId = isThere ? mageSpecialBuffList[i] : 0;
        return isThere;
    }
}
