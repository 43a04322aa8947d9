namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class AccountDataManager
{
    private const int FragmentsPerMagicKey = 2;

    public int GetUnLockItemsNum() => AccountData.unlockItems.Count;

    /// <summary>Two fragments become a key; one call makes one key at most.</summary>
    public void AddMagicKeyFragment(int addNum)
    {
        AccountData.MagicKeyFragment += addNum;
        if (AccountData.MagicKeyFragment >= FragmentsPerMagicKey)
        {
            AccountData.MagicKeyFragment -= FragmentsPerMagicKey;
            AddMagicKey(1);
        }
    }

    public void UnLockJob(Job_Type job, bool isStarUnlock)
    {
        var run = GetJob(job);
        if (!IsLoaded || JobDataExtern.IsUnLock(run) || Tables.GetJob(job) is not { } row
            || (isStarUnlock && !TryUseStarDust(row.price)))
        {
            return;
        }

        var item = new QellData.Item { Id = row.itemID, Num = 1 };
        if (ItemDictionary.TryAdd(item.Id, item))
        {
            AccountData.items.Add(item);
        }

        Apply(item);
        AccountData.itemHistory.Add(item.Id);
        if (run is not null)
        {
            JobDataExtern.SetUnlock(run, true);
            JobDataIO.SaveProgress(run);
        }

        SaveAccountData();
    }

    public List<int> GetRuneUpgrade() => CurrentJob?.upgradeRunes ?? [];

    /// <summary>The camera can always be dragged, whatever the account's option says.</summary>
    public bool IsCanDragCamera() => true;

    public void SetCameraCanDrag(bool canDrag)
    {
        AccountData.isOpenCameraDrag = canDrag ? 1 : 0;
        SaveAccountData();
    }
}
