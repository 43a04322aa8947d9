namespace Dusmere.Item;

using System;
using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>An item function whose parameters are so many whole numbers. With another count it changes nothing.</summary>
public abstract class ItemFunWithNumbers(string commond, int count) : IItemFunBase
{
    protected static AccountDataManager Account => AccountDataManager.Instance;

    protected static AccountData Data => Account.AccountData;

    public void Trigger(string param)
    {
        var numbers = param.ToIntList(';');
        if (numbers.Count == count)
        {
            Trigger(numbers);
        }
        else
        {
            Debug.LogErrorFormat(commond + " param is error! [{0}] ", param);
        }
    }

    /// <summary>For functions that make no sense without their job: the use fails, and is logged.</summary>
    protected static JobData RequireJob(Job_Type job) =>
        Account.GetJob(job) ?? throw new InvalidOperationException($"The account has no job {job}.");

    protected abstract void Trigger(List<int> numbers);
}
