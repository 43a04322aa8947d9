namespace Dusmere.Item;

using Dusmere.Game;

/// <summary>Replaces one card of a job by another: job; the two card ids joined by "-"; count.</summary>
internal abstract class ChangeCardFunction(string commond) : IItemFunBase
{
    public void Trigger(string param)
    {
        var parts = param.ToParaList(';');
        if (parts.Count != 3 || parts[1].ToIntList('-') is not [var from, var to])
        {
            Debug.LogErrorFormat(commond + " param is error! [{0}] ", param);
            return;
        }

        var account = AccountDataManager.Instance;
        Record(account, parts[0].ToInt(), from, to, parts[2].ToInt());
        account.UnLockCard([from, to]);
        account.SaveAccountData();
    }

    protected abstract void Record(AccountDataManager account, int job, int from, int to, int count);
}
