namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Counts the monster's stuns, each of which weakens what fills its stun meter, and keeps the alchemist's buffs.</summary>
public sealed class BattleRecordManager(BattleDataCenter dataCenter)
{
    private int countStun;
    private float countStunPect = 1;

    /// <summary>Oldest first, one entry a layer.</summary>
    public List<int> mageSpecialBuffList { get; private set; } = [];

    /// <summary>0 hides the stun count from those who ask for it.</summary>
    public float CountStunPect
    {
        get => countStunPect;
        set => countStunPect = float.Clamp(value, 0, 1);
    }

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
        countStun = 0;
        countStunPect = 1;
    }

    /// <summary>The share that counts of what fills the stun meter: 1, then 0.5, then nothing.</summary>
    public float GetStunPect() => float.Max(0, 1 - (0.5f * countStun));

    public int GetStunCount() => countStunPect == 0 ? 0 : countStun;

    public void ChangeCountStun(int n)
    {
        if (!dataCenter.IsPreviewingFace)
        {
            countStun = int.Max(0, countStun + n);
        }
    }

    /// <summary>The stuns so far, also while they are hidden.</summary>
    internal int Stuns
    {
        get => countStun;
        set => countStun = value;
    }

    public void AddCountStun() => ChangeCountStun(1);

    public void AddAlchemistBuff(int buffId, int layer) => AddAlchemistBuffLayer(mageSpecialBuffList, buffId, layer);

    public bool TryToGetMageBuffToReduce(int i, out int buffId)
    {
        bool isThere = i < mageSpecialBuffList.Count;
        buffId = isThere ? mageSpecialBuffList[i] : 0;
        return isThere;
    }
}
